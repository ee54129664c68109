import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoanPauseReason } from '@/domain/payLater/endpoints';
import { canShowPurchasePower } from '@/domain/payLater/payLaterRules';
import { selectAllActiveLoans, selectAllPausedLoans } from '@/domain/payLater/payLaterSelectors';
import { usePaySheetHandler } from '../details/usePaySheetHandler';
import { PaySheet } from '../payment/PaySheet';
import { PurchasePowerTuckUnderCell } from '../purchasePower/PurchasePowerTuckUnderCell';
import { LoansOverviewList } from './LoansOverviewList';
import { PayLaterCard } from './PayLaterCard';
import './strings';

interface InProgressLoansTabProps {
  /** Dollars that the customer may still spend. */
  purchasePower: number;
  onPurchasePowerPress: () => void;
}

/** Several loans that are being paid back: what is left on all, and the way to each and to its payment. */
export function InProgressLoansTab(props: InProgressLoansTabProps) {
  const { purchasePower, onPurchasePowerPress } = props;
  const { navigate } = useNavigation();
  const account = { accountId: useAppSelector(selectLoansAccountId) ?? '' };
  const activeLoans = useAppSelector((state) => selectAllActiveLoans(state, account));
  const pausedLoans = useAppSelector((state) => selectAllPausedLoans(state, account));
  const { loanToPay, paySheetRef, pay } = usePaySheetOfLoans();
  const openLoan = (loanId: string) =>
    navigate('PayLater', { screen: 'InProgressLoanDetails', params: { loanId } });
  return (
    <>
      <PayLaterCard />
      {purchasePower > 0 && activeLoans.every(canShowPurchasePower) ? (
        <PurchasePowerTuckUnderCell
          purchasePowerAmount={purchasePower}
          onPress={onPurchasePowerPress}
          marginHorizontal="none"
          marginBottom="l"
        />
      ) : null}
      <LoansOverviewList
        title={templateTs1('posLoanInProgress')}
        loans={activeLoans}
        onCellPress={openLoan}
        onPayPress={pay}
        testID="pay-later-active-loans"
      />
      <LoansOverviewList
        title={templateTs1('payLaterActiveLoansUnderReview')}
        loans={pausedLoans}
        onCellPress={(loanId, pauseReason) =>
          pauseReason === LoanPauseReason.Other
            ? navigate('PayLater', { screen: 'PausedPayment', params: { loanId } })
            : openLoan(loanId)
        }
        testID="pay-later-paused-loans"
      />
      {loanToPay ? (
        <PaySheet key={loanToPay} actionSheetRef={paySheetRef} loanId={loanToPay} />
      ) : null}
    </>
  );
}

/** One sheet at a time, for the loan whose button was pressed. */
function usePaySheetOfLoans() {
  const { paySheetRef, openPaySheet } = usePaySheetHandler();
  // Each press is a record of its own, so that the same loan's sheet opens again.
  const [pressed, setPressed] = useState<{ loanId: string }>();
  // By now the sheet for the loan is there to be opened.
  useEffect(() => {
    if (pressed) openPaySheet();
  }, [pressed, openPaySheet]);
  return {
    loanToPay: pressed?.loanId,
    paySheetRef,
    pay: (loanId: string) => setPressed({ loanId }),
  };
}
