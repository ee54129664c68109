/*
 * Shows the customer's active loans as a card, followed by the bulletins on unspent loans unless
 * the pay-later card already brings them. useLoans supplies the query state and the loans,
 * useLoansL1Queries the refetch, and ProductCard hands the loans to LoansBalance.
 */
import { UnspentLoanBulletins } from '@/components/posLoan/inStore/UnspentLoanBulletins';
import { ProductCard } from '@/components/productCards/ProductCard';
import { selectIsPayLaterActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLoansL1Queries } from '@/domain/home/productL1Queries';
import { LoansBalance } from '@/modules/loans/card/LoansBalance';
import { LoansCardSkeleton } from '@/modules/loans/LoansCardSkeleton';
import { useLoans } from '@/modules/loans/useLoans';

/** The customer's loans on the home screen. */
export function LoansCard() {
  const { refetch } = useLoansL1Queries();
  const { query, activeLoans } = useLoans();
  const open = useOpenRoute('Loan');
  // The card of purchases to be paid later shows them, too.
  const areShownBelow = useAppSelector(selectIsPayLaterActiveUser);
  // The loans are passed on only once the query has data, so the card can tell loading from
  // loaded. The bulletins stand beside ProductCard, so a failed query doesn't take them away.
  return (
    <>
      <ProductCard
        data={query.currentData && activeLoans}
        hasFailed={query.isError}
        refetch={refetch}
        eyebrow={templateTs1('loans')}
        Skeleton={LoansCardSkeleton}
        testID="loans-card"
      >
        {(loans) => <LoansBalance loans={loans} hostScreen="BalanceTab" onPress={open} />}
      </ProductCard>
      {areShownBelow ? null : <UnspentLoanBulletins />}
    </>
  );
}
