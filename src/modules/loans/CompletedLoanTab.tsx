import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { LayoutTabBarPaddingBox } from '@/core/layout/tabBar';
import { useLoader } from '@/core/loader/useLoader';
import { LoanPocketList } from './LoanPocketList';
import { useLoans } from './useLoans';
import { useLoanTargets } from './useLoanTargets';

/** The loans that are paid off. */
export function CompletedLoanTab() {
  const { completedLoans } = useLoans();
  const { isLoading } = useGetConstantsQuery();
  const { openDetails } = useLoanTargets();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <>
      <LoanPocketList
        loans={completedLoans}
        sortLoansBy="paid_in_full_date"
        onCellPress={openDetails}
      />
      <LayoutTabBarPaddingBox />
    </>
  );
}
