/*
 * Shows the loans being paid back in two lists, active and paused, below a card with the total.
 * Both lists are selected from the store for the same account, and a list without loans takes up
 * no room. The pay sheet and the purchase power page belong to the parent, which is told of
 * presses through the callbacks; opening a loan is handled here.
 */
import { useNavigation } from '@react-navigation/native';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoanPauseReason } from '@/domain/payLater/endpoints';
import { canShowPurchasePower } from '@/domain/payLater/payLaterRules';
import { selectAllActiveLoans, selectAllPausedLoans } from '@/domain/payLater/payLaterSelectors';
import { PurchasePowerTuckUnderCell } from '../purchasePower/PurchasePowerTuckUnderCell';
import { LoansOverviewList } from './LoansOverviewList';
import { PayLaterCard } from './PayLaterCard';
import './strings';

/**
 * The parent passes 0 for a purchase power it doesn't know yet, which hides the offer just as
 * having none does.
 */
interface InProgressLoansTabProps {
  /** Dollars that the customer may still spend. */
  purchasePower: number;
  onPurchasePowerPress: () => void;
  onPayPress: (loanId: string) => void;
}

/** Several loans that are being paid back: what is left on all, and the way to each and to its payment. */
export function InProgressLoansTab(props: InProgressLoansTabProps) {
  const { purchasePower, onPurchasePowerPress, onPayPress } = props;
  const { navigate } = useNavigation();
  const account = { accountId: useAppSelector(selectLoansAccountId) ?? '' };
  const activeLoans = useAppSelector((state) => selectAllActiveLoans(state, account));
  const pausedLoans = useAppSelector((state) => selectAllPausedLoans(state, account));
  // Serves both lists. A paused loan goes to the PausedPayment screen only when its reason is
  // Other; with another reason, or none, it opens here like an active one.
  const openLoan = (loanId: string) =>
    navigate('PayLater', { screen: 'InProgressLoanDetails', params: { loanId } });
  // One active loan that fails canShowPurchasePower hides the offer altogether. Paused loans
  // aren't asked, and as every is true for an empty list, a customer with paused loans only sees
  // the offer whenever the amount is above 0. The paused list gets no onPayPress and so has no pay
  // buttons.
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
        onPayPress={onPayPress}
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
    </>
  );
}
