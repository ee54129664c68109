import { useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLoansL1Queries } from '@/domain/home/productL1Queries';
import { selectAllPaidOffLoans } from '@/domain/loans/loanPocketSelectors';
import { selectAllFullySettledLoans } from '@/domain/payLater/payLaterSelectors';
import { LoansOverviewList } from './LoansOverviewList';
import './strings';

/** The loans on which nothing is left to pay, also those from before there was a lender. */
export function CompletedLoansTab() {
  const { navigate } = useNavigation();
  const account = { accountId: useAppSelector(selectLoansAccountId) ?? '' };
  const loans = useAppSelector((state) => selectAllFullySettledLoans(state, account));
  const { isLoading } = useGetConstantsQuery();
  useLoansL1Queries();
  const hasHistory = useAppSelector(selectAllPaidOffLoans(useAppSelector(selectUserId))).length > 0;
  if (loans.length === 0 && !hasHistory) {
    return (
      <ListMessage
        title={templateTs1('payLaterNoCompletedLoans')}
        text={templateTs1('payLaterNoCompletedLoansText')}
        testID="pay-later-no-completed-loans"
      />
    );
  }
  return (
    <>
      <LoansOverviewList
        loans={loans}
        isLoading={isLoading}
        onCellPress={(loanId) =>
          navigate('PayLater', { screen: 'CompletedLoanDetails', params: { loanId } })
        }
        testID="pay-later-completed-loans"
      />
      {hasHistory ? (
        <>
          <SectionTitle title={templateTs1('payLaterLoanHistory')} testID="loan-history" />
          <LoanHistoryList />
        </>
      ) : null}
    </>
  );
}

/** The loans of our own that are paid off. */
function LoanHistoryList() {
  const { navigate } = useNavigation();
  const loans = useAppSelector(selectAllPaidOffLoans(useAppSelector(selectUserId)));
  return (
    <Card variant="flat" testID="loan-history-card">
      {loans.map(({ pocket_id: pocketId, name, loan_payment_summary }, index) => {
        const date = loan_payment_summary?.paid_in_full_date;
        return (
          <SmallCell
            key={pocketId}
            leftColumnPrimaryLabel={name}
            leftColumnSecondaryLabel={
              date &&
              templateTs1('posLoanPainInFullOn', {
                date: formatDateHideCurrentYearInLocalTimezone(date),
              })
            }
            borderBottom={index < loans.length - 1}
            onPress={() => navigate('LoanDetail', { screen: 'LoanDetails', params: { pocketId } })}
            analytics={['LoanHistoryCell', { pocketId }]}
            testID="loan-history-cell"
          />
        );
      })}
    </Card>
  );
}
