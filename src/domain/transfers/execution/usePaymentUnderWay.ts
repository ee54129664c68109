import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { useLoader } from '@/core/loader/useLoader';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';

interface Options {
  /** What the loader says, also while a lost reply is asked for again. */
  sendingText: string;
  checkingText: string;
  explain: (error: unknown) => ErrorModalPayload;
  logger: EnhancedLogger;
  /** What the logger calls a failure. */
  failure: string;
  /** Takes the customer off the screen once the payment is made. Without it the screen says so itself. */
  leave?: () => void;
}

type Stage = 'open' | 'sending' | 'checking' | 'made';

/** Makes a payment under the loader, celebrates it and leaves, or tells why it wasn't made. */
export function usePaymentUnderWay(options: Options) {
  const { sendingText, checkingText, explain, logger, failure } = options;
  const dispatch = useAppDispatch();
  const { show: showCheckmark } = useSuccessModal();
  const [stage, setStage] = useState<Stage>('open');
  // Known at once, where a second press comes before the screen is drawn anew.
  const isUnderWay = useRef(false);
  const isBusy = stage === 'sending' || stage === 'checking';
  useLoader({
    isLoading: isBusy,
    loadingText: { title: stage === 'checking' ? checkingText : sendingText },
  });
  usePreventRemove(isBusy, () => {});

  const leave = useEffectEvent(() => {
    if (!options.leave) return;
    showCheckmark({ product: 'Cash' });
    options.leave();
  });
  // The screen can't be left before it has been drawn as no longer busy.
  useEffect(() => {
    if (stage === 'made') leave();
  }, [stage]);

  async function make(pay: (onReplyLost: () => void) => Promise<void>) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setStage('sending');
    try {
      await pay(() => setStage('checking'));
      setStage('made');
    } catch (error) {
      logger.error(failure, { error });
      setStage('open');
      isUnderWay.current = false;
      dispatch(showErrorModal(explain(error)));
    }
  }
  return { make, isBusy, isMade: stage === 'made' };
}
