/*
 * Shows the balance left on pay-later loans with a ring for the part paid back, and below it the
 * bulletins on unspent and canceled loans. PayLaterCard reads the loans overview for its loading
 * state and the canceled loans, while LoadedCard takes its two figures from selectors on the
 * store.
 */
import { UnspentLoanBulletins } from '@/components/posLoan/inStore/UnspentLoanBulletins';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { ProductCard } from '@/components/productCards/ProductCard';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePayLaterL1Queries } from '@/domain/home/productL1Queries';
import { useGetLoansOverviewQuery } from '@/domain/payLater/payLaterApi';
import {
  selectAllInProgressLoansBalance,
  selectAllInProgressLoansPercentage,
} from '@/domain/payLater/payLaterSelectors';
import { CanceledLoanBulletins } from './CanceledLoanBulletins';
import { PayLaterCardSkeleton } from './PayLaterCardSkeleton';
import '@/modules/payLater/strings';

/** What the customer still owes on purchases to be paid later, on the home screen. */
export function PayLaterCard() {
  const { refetch } = usePayLaterL1Queries();
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  // Without a loans account the query is skipped, so ProductCard gets neither data nor a failure.
  const { currentData, isError } = useGetLoansOverviewQuery({ accountId }, { skip: !accountId });
  // Until the overview arrives, the canceled bulletins get undefined for their loans, which they
  // treat as an empty list.
  return (
    <>
      <ProductCard
        data={currentData}
        hasFailed={isError}
        refetch={refetch}
        eyebrow={templateTs1('payLater')}
        Skeleton={PayLaterCardSkeleton}
        testID="pay-later-card"
      >
        {() => <LoadedCard />}
      </ProductCard>
      {/* They pay at the till also while what is owed can't be read. */}
      <UnspentLoanBulletins />
      <CanceledLoanBulletins loans={currentData?.loans} />
    </>
  );
}

/**
 * Gets no props: the child function ignores the overview it is handed, because the selectors read
 * the figures. It is mounted through ProductCard so that they are read for a loaded overview.
 */
function LoadedCard() {
  // Covers loans in progress only: with 150.10 and 90.20 still owed and a third loan canceled, the
  // title reads $240.30.
  const balance = useAppSelector(selectAllInProgressLoansBalance);
  const progress = useAppSelector(selectAllInProgressLoansPercentage);
  const open = useOpenRoute('PayLaterScreen');
  return (
    <BankCard
      borderColors={LOANS_CARD_GRADIENT}
      eyebrow={templateTs1('payLater')}
      title={<CardAmount value={balance} />}
      subheader={templateTs1('loanCardRemainingBalanceSubheader')}
      rightNode={<LoanProgressRing progress={progress} />}
      onPress={open}
      analytics={['PayLaterCard']}
      testID="pay-later-card"
    />
  );
}
