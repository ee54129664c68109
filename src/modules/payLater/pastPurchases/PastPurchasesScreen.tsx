import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getLoanName } from '@/domain/payLater/loanTexts';
import type { PayLaterAccount } from '@/domain/payLater/payLaterApi';
import { selectAllFullySettledLoans } from '@/domain/payLater/payLaterSelectors';
import type { PayLaterRoutes } from '../routes';
import { useGetLoansOverview } from './useGetLoansOverview';
import './strings';

/** What the customer has bought and paid off. */
export function PastPurchasesScreen() {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const query = useGetLoansOverview({ accountId });
  return (
    <ScrollLayout
      withoutGutter
      product="Loans"
      enableRefresh
      onRefresh={query.refetch}
      testID="past-purchases-screen"
    >
      <LoadedContent
        query={query}
        failedTitle={templateTs1('pastPurchasesLoadFailed')}
        outdatedText={templateTs1('pastPurchasesOutdated')}
        skeleton={<CardSectionSkeleton numberOfCells={3} testID="past-purchases-skeleton" />}
        testID="past-purchases"
      >
        {() => <Purchases accountId={accountId} />}
      </LoadedContent>
    </ScrollLayout>
  );
}

function Purchases({ accountId }: PayLaterAccount) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterRoutes>>();
  const loans = useAppSelector((state) => selectAllFullySettledLoans(state, { accountId }));
  if (loans.length === 0) {
    return <ListMessage title={templateTs1('pastPurchasesNone')} testID="past-purchases-none" />;
  }
  return (
    <Card testID="past-purchases-list">
      {loans.map((loan, index) => (
        <SmallCell
          key={loan.loan_id}
          leftColumnPrimaryLabel={getLoanName(loan)}
          multilinePrimaryLabel
          leftColumnSecondaryLabel={templateTs1('loanOverviewCellCompletedText', {
            date:
              loan.loan_settled_at &&
              toDateFormatInLocalTimezone(loan.loan_settled_at, 'st_month_sn_day'),
          })}
          borderBottom={index < loans.length - 1}
          onPress={() => navigation.navigate('CompletedLoanDetails', { loanId: loan.loan_id })}
          analytics={['PastPurchaseCell', { loanId: loan.loan_id }]}
          testID="past-purchase-cell"
        />
      ))}
    </Card>
  );
}
