import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { LayoutTabBarPaddingBox } from '@/core/layout/tabBar';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllPaidOffLoans } from '@/domain/loans/loanPocketSelectors';
import { LoanPocketList } from './LoanPocketList';
import { useLoanTargets } from './useLoanTargets';

/** The loans that are paid off. */
export function CompletedLoanTab() {
  const userId = useAppSelector(selectUserId);
  const loans = useAppSelector(selectAllPaidOffLoans(userId));
  const { isLoading } = useGetConstantsQuery();
  const { openDetails } = useLoanTargets();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <>
      <LoanPocketList loans={loans} sortLoansBy="paid_in_full_date" onCellPress={openDetails} />
      <LayoutTabBarPaddingBox />
    </>
  );
}
