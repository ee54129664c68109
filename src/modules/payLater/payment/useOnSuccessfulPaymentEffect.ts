import { useEffect, useEffectEvent } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Options {
  /** A payment was just made. */
  show: boolean;
  showToast: boolean;
  /** Clears what told of the payment, so that it is celebrated once. */
  onComplete?: () => void;
}

/** Celebrates a payment on the screen to which the customer comes back. */
export function useOnSuccessfulPaymentEffect({ show, showToast, onComplete }: Options) {
  const { show: showCheckmark } = useSuccessModal();
  const toast = useToast();
  const celebrate = useEffectEvent(() =>
    showCheckmark({
      product: 'Loans',
      onComplete: () => {
        if (showToast) {
          const header = templateTs1('paymentSheetMakeAPaymentSuccessToast');
          toast.show({ header, product: 'Loans' });
        }
        onComplete?.();
      },
    }),
  );
  useEffect(() => {
    if (show) celebrate();
  }, [show]);
}
