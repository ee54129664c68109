import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectAllInProgressLoansBalance,
  selectAllInProgressLoansPercentage,
} from '@/domain/payLater/payLaterSelectors';
import '../strings';

/** What is left to pay on all loans together. */
export const PayLaterCard = () => (
  <BankCard
    borderColors={LOANS_CARD_GRADIENT}
    eyebrow={templateTs1('loanCardRemainingBalanceSubheader')}
    title={<CardAmount value={useAppSelector(selectAllInProgressLoansBalance)} />}
    rightNode={<LoanProgressRing progress={useAppSelector(selectAllInProgressLoansPercentage)} />}
    analytics={['PayLaterCard']}
    testID="pay-later-card"
  />
);
