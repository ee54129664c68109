import { useNavigation } from '@react-navigation/native';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectActiveInactiveCreditBuilderPockets } from '@/domain/creditBuilder/creditBuilderSelectors';
import { isClosed } from '@/domain/creditBuilder/creditBuilderStatus';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import '@/core/products/productStrings';
import '../strings';
import './strings';

/** Every credit builder the customer has had, each with its payments. */
export function CreditBuilderHistory() {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  const query = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  return (
    <ScrollLayout withoutGutter testID="credit-builder-history">
      <Spacer vertical="m" />
      <LoadedContent
        query={query}
        failedTitle={templateTs1('creditBuilderHistoryFailed')}
        outdatedText={templateTs1('creditBuilderOutdated')}
        skeleton={
          <CardSectionSkeleton numberOfCells={2} testID="credit-builder-history-skeleton" />
        }
        testID="credit-builder-history"
      >
        {() => <Accounts pocketIds={pocketIds} />}
      </LoadedContent>
    </ScrollLayout>
  );
}

/** The active one, then those that are closed. */
function Accounts({ pocketIds }: { pocketIds: string }) {
  const { navigate } = useNavigation();
  const rows = useAppSelector(selectActiveInactiveCreditBuilderPockets(pocketIds)).map(
    toHistoryRow,
  );
  return (
    <Card>
      {rows.length === 0 && (
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('creditBuilderHistoryEmpty')}
          chevron={false}
        />
      )}
      {rows.map(({ pocketId, loanId, isClosed, period, label, secondaryLabel }, index) => (
        <SmallCell
          key={pocketId}
          leftColumnPrimaryLabel={label}
          leftColumnSecondaryLabel={secondaryLabel}
          onPress={() =>
            navigate(
              'CreditBuilderDetail',
              isClosed
                ? {
                    screen: 'CreditBuilderPreviousActivity',
                    params: { navTitle: period, pocketId, creditBuilderId: loanId },
                  }
                : { screen: 'CreditBuilderPaymentActivity', params: { pocketId } },
            )
          }
          analytics={['CreditBuilderHistoryAccount']}
          borderBottom={index < rows.length - 1}
          testID={`credit-builder-history-${pocketId}`}
        />
      ))}
    </Card>
  );
}

/** From when to when the account was paid into, as far as it is known. */
const periodOf = (pocket: CreditBuilderPocket) =>
  [
    pocket.credit_builder_loan_terms?.accepted_date,
    pocket.credit_builder_payment_summary_snapshot?.as_of_date,
  ]
    .filter((date) => date !== undefined)
    .map((date) => toDateFormatInLocalTimezone(date, 'st_month_ln_year'))
    .join('-');

export function toHistoryRow(pocket: CreditBuilderPocket) {
  const { customer_facing_loan_id: loanId } = pocket.credit_builder_loan_terms ?? {};
  const period = periodOf(pocket) || templateTs1('creditBuilder');
  const closed = isClosed(pocket) ? templateTs1('creditBuilderCancelledPocketLabel') : undefined;
  return {
    pocketId: pocket.pocket_id,
    loanId,
    isClosed: isClosed(pocket),
    period,
    label: [period, closed].filter(Boolean).join(' '),
    secondaryLabel: loanId && templateTs1('paymentHistoryItemId', { id: loanId }),
  };
}
