import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormat } from '@/core/dates/formatDate';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectActiveInactiveCreditBuilderPockets } from '@/domain/creditBuilder/creditBuilderSelectors';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { CreditBuilderDetailStackRoutes } from '../routes';
import '@/core/products/productStrings';
import './strings';

export function CreditBuilderHistory() {
  const { navigate } = useNavigation<NativeStackNavigationProp<CreditBuilderDetailStackRoutes>>();
  const { isLoading, rows } = useHistoryRows();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="credit-builder-history">
      {isLoading ? (
        <CardSectionSkeleton numberOfCells={2} testID="credit-builder-history-skeleton" />
      ) : (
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
      )}
    </ScrollLayout>
  );
}

/** The active credit builder account, then the closed ones. */
function useHistoryRows() {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  const { isLoading } = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const pockets = useAppSelector(selectActiveInactiveCreditBuilderPockets(pocketIds));
  return { isLoading, rows: pockets.map(toHistoryRow) };
}

/** From when to when the account was paid into, as far as it is known. */
const periodOf = (pocket: CreditBuilderPocket) =>
  [
    pocket.credit_builder_loan_terms?.accepted_date,
    pocket.credit_builder_payment_summary_snapshot?.as_of_date,
  ]
    .filter((date) => date !== undefined)
    .map((date) => toDateFormat(date, 'st_month_ln_year'))
    .join('-');

export function toHistoryRow(pocket: CreditBuilderPocket) {
  const { loan_status, customer_facing_loan_id: loanId = '' } =
    pocket.credit_builder_loan_terms ?? {};
  const isClosed = loan_status === 'CANCELED' || loan_status === 'COMPLETED';
  const period = periodOf(pocket) || templateTs1('creditBuilder');
  const closed = isClosed ? templateTs1('creditBuilderCancelledPocketLabel') : undefined;
  return {
    pocketId: pocket.pocket_id,
    loanId,
    isClosed,
    period,
    label: [period, closed].filter(Boolean).join(' '),
    secondaryLabel: templateTs1('paymentHistoryItemId', { id: loanId }),
  };
}
