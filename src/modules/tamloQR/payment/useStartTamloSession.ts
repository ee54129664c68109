import { useEffect, useRef } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { isReplyLost } from '@/core/api/lostReply';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { useInitiatePaymentMutation } from '@/domain/wallet/haldenPaymentsApi';
import {
  selectTamloQrCode,
  selectTamloStatus,
  updateSessionId,
  updateTamloStatus,
} from '@/domain/wallet/tamloSlice';
import { useAwaitRegister } from './useAwaitRegister';

const logger = baseLogger.extend('VANTU Pay');

/** Gives a function that asks for the payment, once: a payment that has begun isn't asked for again. */
export function useStartTamloSession() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const getStatus = useLazySelector(selectTamloStatus);
  const getQrCode = useLazySelector(selectTamloQrCode);
  const [initiatePayment] = useInitiatePaymentMutation();
  const awaitRegister = useAwaitRegister();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return async (card_id: string) => {
    const qr_code = getQrCode();
    if (!qr_code || getStatus()) return;
    dispatch(updateTamloStatus('PAIRING'));
    const { data, error } = await initiatePayment({ card_id, qr_code });
    if (error) logger.error('Vantu Pay error in initiatePayment mutation', { error });
    const session_id = data?.payment?.session_id;
    // The next visit has nothing to do with a payment that the customer left.
    if (!isOpen.current) {
      if (session_id) void awaitRegister(session_id);
      return;
    }
    if (!session_id) {
      // Only a refusal says that nothing is paid: otherwise the register may have got the payment.
      const isRefused = error !== undefined && !isReplyLost(error);
      dispatch(updateTamloStatus(isRefused ? 'ERROR' : 'TIMED_OUT'));
      return;
    }
    void track('PayWithVANTUSessionStarted', { sessionId: session_id });
    dispatch(updateSessionId(session_id));
    dispatch(updateTamloStatus('POLLING'));
  };
}
