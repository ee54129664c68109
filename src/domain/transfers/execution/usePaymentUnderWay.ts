import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { Payment } from './createPaymentDesk';
import { explainTransferError, type PaymentWords } from './explainTransferError';
import { usePaymentStages } from './usePaymentStages';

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

/** Makes payments one at a time under the loader, celebrates them and leaves, or tells why not. */
export function usePaymentUnderWay({
  words = {},
  logger,
  failure,
  hasOwnLoader,
  leave,
  answersRefusal,
  onFailed,
}: Options) {
  const { dispatch } = useAppStore();
  const { show: showCheckmark } = useSuccessModal();
  const { desk, run, isBusy, busyText, stage } = usePaymentStages<{
    payment: Payment;
    onMade?: () => void;
  }>({
    name: words.name ?? 'transferName',
    hidesLoader: hasOwnLoader,
    onMade({ payment, onMade }) {
      onMade?.();
      if (leave) {
        showCheckmark({ product: words.product ?? 'Cash' });
        leave();
      }
      // Whoever closed the app before this hears of the payment when they come back.
      void desk.settle(payment.name, { isMade: true });
    },
  });

  // The app's loader would say it, too.
  useAccessibilityAnnouncement({
    stringToAnnounce: busyText,
    shouldAnnounce: isBusy && Boolean(hasOwnLoader),
  });

  function fail(error: unknown) {
    if (answersRefusal?.(error)) return;
    logger.error(failure, { error });
    onFailed?.();
    dispatch(showErrorModal(explainTransferError(error, words)));
  }

  return {
    /** @param onMade Says what was paid, before the screen is left. */
    pay: (payment: Payment, onMade?: () => void) =>
      run(async (onReplyLost) => {
        await desk.pay(payment, onReplyLost);
        return { payment, onMade };
      }, fail),
    isBusy,
    /** The reply was lost, and is asked for again. */
    isChecking: stage === 'checking',
    isMade: stage === 'made',
  };
}
