import { PayLaterBulletin } from '../bulletins/PayLaterBulletin';
import { PaySheet } from '../payment/PaySheet';
import { PurchasePowerOffer } from '../purchasePower/PurchasePowerOffer';
import { LoadedLoan } from './LoadedLoan';
import { LoanActivityTimeline } from './LoanActivityTimeline';
import { LoanDetailsCard } from './LoanDetailsCard';
import type { LoanQuery } from './useGetLoanById';
import { useOpenSheetOnce } from './useOpenSheetOnce';
import { usePaySheetHandler } from './usePaySheetHandler';

interface InProgressLoanDetailsProps {
  loanId: string;
  query: LoanQuery;
  triggerRepaymentSheet?: boolean;
  onRepaymentSheetTriggered?: () => void;
}

/** A loan that is being paid back: what is due, what stands in the way, what was paid. */
export function InProgressLoanDetails(props: InProgressLoanDetailsProps) {
  const { loanId, query, triggerRepaymentSheet = false, onRepaymentSheetTriggered } = props;
  const { paySheetRef, openPaySheet } = usePaySheetHandler();
  useOpenSheetOnce(triggerRepaymentSheet, () => {
    openPaySheet();
    onRepaymentSheetTriggered?.();
  });
  return (
    <>
      <LoadedLoan query={query}>
        {(loan) => (
          <>
            <PayLaterBulletin loan={loan} onPressCTA={openPaySheet} />
            <LoanDetailsCard loan={loan} onPayPress={openPaySheet} />
            <PurchasePowerOffer loan={loan} />
            <LoanActivityTimeline loan={loan} />
          </>
        )}
      </LoadedLoan>
      <PaySheet actionSheetRef={paySheetRef} loanId={loanId} />
    </>
  );
}
