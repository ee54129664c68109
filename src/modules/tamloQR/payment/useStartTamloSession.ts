import { useEffect, useRef } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppStore, useLazySelector } from '@/core/store/hooks';
import { getTrueTime } from '@/core/time/backEndTime';
import { useInitiatePaymentMutation } from '@/domain/wallet/haldenPaymentsApi';
import {
  selectTamloQrCode,
  selectTamloStatus,
  updateSessionId,
  updateTamloStatus,
} from '@/domain/wallet/tamloSlice';
import { findSession } from './findSession';
import { useAwaitRegister } from './useAwaitRegister';

const logger = baseLogger.extend('VANTU Pay');

/** Codes of which a register may have got the payment. */
const askedFor = new Set<string>();

/** Gives a function that asks for the payment, once: a payment that has begun isn't asked for again. */
export function useStartTamloSession() {
  const store = useAppStore();
  const { dispatch } = store;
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

  const follow = (session_id: string) => {
    void track('PayWithVANTUSessionStarted', { sessionId: session_id });
    dispatch(updateSessionId(session_id));
    dispatch(updateTamloStatus('POLLING'));
  };

  return async (card_id: string) => {
    const qr_code = getQrCode();
    if (!qr_code || getStatus()) return;
    dispatch(updateTamloStatus('PAIRING'));
    const since = getTrueTime();
    const { data, error } = await initiatePayment({ card_id, qr_code });
    if (error) logger.error('Vantu Pay error in initiatePayment mutation', { error });
    // Only a refusal says that nothing is paid: otherwise the register may have got the payment. Whoever scans a code
    // again may have paid it at an earlier visit. The bank then turns it down as a repeat, and without a network nobody
    // hears of it.
    const isRefused = isNotSent(error)
      ? !askedFor.has(qr_code)
      : error !== undefined && !isReplyLost(error, { isRepeat: true });
    if (!isRefused) askedFor.add(qr_code);
    const session_id = data?.payment?.session_id;
    if (session_id) {
      // The next visit has nothing to do with a payment that the customer left.
      if (isOpen.current) follow(session_id);
      else void awaitRegister(session_id);
      return;
    }
    if (isOpen.current) dispatch(updateTamloStatus(isRefused ? 'ERROR' : 'TIMED_OUT'));
    if (isRefused) return;
    const found = await findSession(store, { card_id, since });
    if (!found) return;
    const isAwaited = getStatus() === 'TIMED_OUT' && getQrCode() === qr_code;
    if (isAwaited) follow(found);
    else void awaitRegister(found);
  };
}
