/*
 * Shows the finished loans from two sources, one below the other: the lender's ended loans, read
 * from the store, and the earlier loans of customers who had them. The two are independent, so the
 * earlier ones can still be loading, or have failed, while the lender's are on screen. The message
 * that there is nothing to show waits until both are known to be empty. Each kind of loan opens
 * its own detail screen, by loanId for the lender's and by pocketId for the earlier ones.
 */
import { useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import type { Reading } from '@/core/api/reading';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsLoansUser } from '@/core/enrollments/enrollmentSelectors';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useLoansL1Queries } from '@/domain/home/productL1Queries';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { selectAllPaidOffLoans } from '@/domain/loans/loanPocketSelectors';
import { selectAllEndedLoans } from '@/domain/payLater/payLaterSelectors';
import { LoansOverviewList } from './LoansOverviewList';
import './strings';

/** The loans on which nothing is left to pay, also those from before there was a lender. */
export function CompletedLoansTab() {
  const { navigate } = useNavigation();
  const account = { accountId: useAppSelector(selectLoansAccountId) ?? '' };
  const loans = useAppSelector((state) => selectAllEndedLoans(state, account));
  // True only during the first load of the constants, and it puts a skeleton in place of the
  // lender's loans for that time. With no such loans there is no card and no skeleton either.
  const { isLoading } = useGetConstantsQuery();
  const history = useLoanHistory();
  // While the history is loading or has failed, currentData is undefined and its length isn't 0,
  // so the page goes on to the skeleton or the failure card instead of claiming that there are no
  // loans.
  if (loans.length === 0 && history.currentData?.length === 0) {
    return (
      <ListMessage
        title={templateTs1('loansNoneCompleted')}
        text={templateTs1('loansNoneCompletedText')}
        testID="pay-later-no-completed-loans"
      />
    );
  }
  // The list gets no onPayPress, so no pay button shows beside a completed loan.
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
      <Loaded
        query={history}
        skeleton={<CardSectionSkeleton numberOfCells={1} testID="loan-history-skeleton" />}
        failedTitle={templateTs1('payLaterLoanHistoryFailed')}
        failedTestID="loan-history-failed"
      >
        {(earlier) => (earlier.length > 0 ? <LoanHistory loans={earlier} /> : null)}
      </Loaded>
    </>
  );
}

/** The loans of our own that are paid off. Only customers of that time are asked for. */
function useLoanHistory(): Reading<LoanPocket[]> {
  const userId = useAppSelector(selectUserId);
  const hasHadLoans = useAppSelector(selectIsLoansUser);
  useLoansL1Queries();
  // Skipped until the user id is known, and for customers without earlier loans, for whom no
  // request is made.
  const query = useGetLoanPocketsQuery({ userId }, { skip: !userId || !hasHadLoans });
  const loans = useAppSelector(selectAllPaidOffLoans(userId));
  // An empty list stands for a finished reading. With the skipped query's undefined instead, the
  // message for an empty tab could never show for these customers. It comes after the hooks, which
  // have to run in the same order on each render.
  if (!hasHadLoans) return { currentData: [], isFetching: false };
  // The query only tells whether the answer has arrived; the loans themselves come from the
  // selector, which picks the paid-off ones. Before the answer, undefined is passed on, so that an
  // empty selection isn't mistaken for an empty history.
  return { ...query, currentData: query.currentData && loans };
}

function LoanHistory({ loans }: { loans: LoanPocket[] }) {
  const { navigate } = useNavigation();
  return (
    <>
      <SectionTitle title={templateTs1('payLaterLoanHistory')} testID="loan-history" />
      <Card variant="flat" testID="loan-history-card">
        {loans.map(({ pocket_id: pocketId, name, loan_payment_summary }, index) => {
          // May be missing; the row then shows the name alone.
          const date = loan_payment_summary?.paid_in_full_date;
          return (
            <SmallCell
              key={pocketId}
              leftColumnPrimaryLabel={name}
              multilinePrimaryLabel
              leftColumnSecondaryLabel={
                date &&
                templateTs1('posLoanPainInFullOn', {
                  date: formatDateHideCurrentYearInLocalTimezone(date),
                })
              }
              borderBottom={index < loans.length - 1}
              onPress={() =>
                navigate('LoanDetail', { screen: 'LoanDetails', params: { pocketId } })
              }
              analytics={['LoanHistoryCell', { pocketId }]}
              testID="loan-history-cell"
            />
          );
        })}
      </Card>
    </>
  );
}
