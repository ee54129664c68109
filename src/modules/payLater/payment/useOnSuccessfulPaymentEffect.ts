import { useEffect, useEffectEvent } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoanName } from '@/domain/payLater/loanTexts';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import './strings';

interface Options {
  /** A payment was just made. */
  show: boolean;
  showToast: boolean;
  /** What was paid for. The customer may have gone on to another loan by then. */
  loanId?: string;
  /** Clears what told of the payment, so that it is celebrated once. */
  onComplete?: () => void;
}

/** Celebrates a payment on the screen to which the customer comes back. */
export function useOnSuccessfulPaymentEffect({ show, showToast, loanId, onComplete }: Options) {
  const { show: showCheckmark } = useSuccessModal();
  const toast = useToast();
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const loan = useAppSelector((state) =>
    loanId
      ? payLaterApi.endpoints.getLoanById.select({ accountId, loanId })(state).data
      : undefined,
  );
  const celebrate = useEffectEvent(() =>
    showCheckmark({
      product: 'Loans',
      onComplete: () => {
        if (showToast) {
          const header = templateTs1('paymentSheetMakeAPaymentSuccessToast');
          const subheader =
            loan && templateTs1('paymentSheetPaidLoan', { purchase: getLoanName(loan) });
          toast.show({ header, subheader, product: 'Loans' });
        }
        onComplete?.();
      },
    }),
  );
  useEffect(() => {
    if (show) celebrate();
  }, [show]);
}
