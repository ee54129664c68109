import { useNavigation } from '@react-navigation/native';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { LayoutTabBarPaddingBox } from '@/core/layout/tabBar';
import { useLoader } from '@/core/loader/useLoader';
import { LoanPocketList } from './LoanPocketList';
import { useLoans } from './useLoans';

/** The loans that are paid off. */
export function CompletedLoanTab() {
  const { completedLoans } = useLoans();
  const { isLoading } = useGetConstantsQuery();
  const { navigate } = useNavigation();
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <>
      <LoanPocketList
        loans={completedLoans}
        sortLoansBy="paid_in_full_date"
        onCellPress={(pocketId) =>
          navigate('LoanDetail', { screen: 'LoanDetails', params: { pocketId } })
        }
      />
      <LayoutTabBarPaddingBox />
    </>
  );
}
