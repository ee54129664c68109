import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { useLoader } from '@/core/loader/useLoader';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createPaymentDesk, type Payment } from './createPaymentDesk';
import { explainTransferError, type PaymentWords } from './explainTransferError';
import './strings';

interface Options {
  words?: PaymentWords;
  logger: EnhancedLogger;
  /** What the logger calls a failure. */
  failure: string;
  /** Takes the customer off the screen once the payment is made. Without it the screen says so itself. */
  leave?: () => void;
  /** Runs before the customer is told why. */
  onFailed?: () => void;
  /** Whether the screen has an answer of its own to a refusal, such as asking for a code. */
  answersRefusal?: (error: unknown) => boolean;
  /** The screen shows itself that a payment is on its way. */
  hasOwnLoader?: boolean;
}

type Stage = 'open' | 'sending' | 'checking' | 'made';

/** Makes payments one at a time under the loader, celebrates them and leaves, or tells why not. */
export function usePaymentUnderWay({ words = {}, logger, failure, ...options }: Options) {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const { show: showCheckmark } = useSuccessModal();
  const [stage, setStage] = useState<Stage>('open');
  const [made, setMade] = useState<{ payment: Payment; onMade?: () => void }>();
  // Known at once, where a second press comes before the screen is drawn anew.
  const isUnderWay = useRef(false);
  const isBusy = stage === 'sending' || stage === 'checking';
  const name = templateTs1(words.name ?? 'transferName');
  useLoader({
    isLoading: isBusy && !options.hasOwnLoader,
    skipDelay: true,
    loadingText: {
      title: templateTs1(stage === 'checking' ? 'paymentCheckingText' : 'paymentSendingText', {
        name,
      }),
    },
  });
  usePreventRemove(isBusy, () => {});

  const finish = useEffectEvent(({ payment, onMade }: NonNullable<typeof made>) => {
    onMade?.();
    if (options.leave) {
      showCheckmark({ product: words.product ?? 'Cash' });
      options.leave();
    }
    // Whoever closed the app before this hears of the payment when they come back.
    void desk.settle(payment.name, { isMade: true });
  });
  // The screen can't be left before it has been drawn as no longer busy.
  useEffect(() => {
    if (made) finish(made);
  }, [made]);

  /** @param onMade Says what was paid, before the screen is left. */
  async function pay(payment: Payment, onMade?: () => void) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setStage('sending');
    try {
      await desk.pay(payment, () => setStage('checking'));
      setStage('made');
      setMade({ payment, onMade });
    } catch (error) {
      setStage('open');
      isUnderWay.current = false;
      if (options.answersRefusal?.(error)) return;
      logger.error(failure, { error });
      options.onFailed?.();
      store.dispatch(showErrorModal(explainTransferError(error, words)));
    }
  }
  return {
    pay,
    isBusy,
    /** The reply was lost, and is asked for again. */
    isChecking: stage === 'checking',
    isMade: stage === 'made',
  };
}
