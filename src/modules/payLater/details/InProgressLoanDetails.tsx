import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { PayLaterBulletin } from '../bulletins/PayLaterBulletin';
import { PaySheet } from '../payment/PaySheet';
import { PurchasePowerOffer } from '../purchasePower/PurchasePowerOffer';
import { LoadedLoan } from './LoadedLoan';
import { LoanActivityTimeline } from './LoanActivityTimeline';
import { LoanDetailsCard } from './LoanDetailsCard';
import type { LoanQuery } from './useGetLoanById';
import { usePaySheetHandler } from './usePaySheetHandler';

interface InProgressLoanDetailsProps {
  loanId: string;
  query: LoanQuery;
  triggerRepaymentSheet?: boolean;
  onRepaymentSheetTriggered: () => void;
}

/** A loan that is being paid back: what is due, what stands in the way, what was paid. */
export function InProgressLoanDetails(props: InProgressLoanDetailsProps) {
  const { loanId, query, triggerRepaymentSheet = false, onRepaymentSheetTriggered } = props;
  const { paySheetRef, openPaySheet } = usePaySheetHandler();
  useOpenSheetOnce(triggerRepaymentSheet, () => {
    openPaySheet();
    onRepaymentSheetTriggered();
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

/** For links that lead to a payment. Who has left the screen meanwhile isn't followed by the sheet. */
function useOpenSheetOnce(isWanted: boolean, open: () => void) {
  const isFocused = useIsFocused();
  const openNow = useEffectEvent(open);
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    // The screen has come to rest by then.
    const timer = setTimeout(() => openNow(), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [isWanted, isFocused]);
}
