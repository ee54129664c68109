/*
 * Lists the customer's credit builder accounts, open and closed, and opens the activity of the one
 * pressed. useHistoryRows supplies the labels and ids; this component picks what to show and the
 * nested screen to go to. A skeleton stands in while loading, and an empty list gets a single row
 * without a chevron.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderDetailRoutes } from './routes';
import { useHistoryRows } from './useHistoryRows';

export function CreditBuilderHistory() {
  const { navigate } = useNavigation<NativeStackNavigationProp<CreditBuilderDetailRoutes>>();
  const { isLoading, rows } = useHistoryRows();
  // A closed account opens CreditBuilderPreviousActivity with its period as title and its loanId
  // passed as creditBuilderId; an open one needs only the pocketId. pocketId is also the React
  // key, so it must be unique among the rows. The border is left off the last row: of three,
  // indexes 0 and 1 have it and 2 doesn't.
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="credit-builder-history">
      {isLoading ? (
        <CardSectionSkeleton numberOfCells={2} testID="credit-builder-history-skeleton" />
      ) : (
        <Card marginTop="m">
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
