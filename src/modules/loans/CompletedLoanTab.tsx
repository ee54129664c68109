import { useNavigation } from '@react-navigation/native';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { LayoutTabBarPaddingBox } from '@/components/tabBar';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoanPocketList } from './LoanPocketList';
import { useLoans } from './useLoans';
import '@/domain/loans/strings';

/** The loans that are paid off. */
export function CompletedLoanTab() {
  const { completedLoans } = useLoans();
  const { isLoading } = useGetConstantsQuery();
  const { navigate } = useNavigation();
  useLoader({ isLoading, variant: 'opaque' });
  if (completedLoans.length === 0) {
    return (
      <ListMessage
        title={templateTs1('loansNoneCompleted')}
        text={templateTs1('loansNoneCompletedText')}
        testID="loans-none-completed"
      />
    );
  }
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
