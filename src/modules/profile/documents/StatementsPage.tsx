/*
 * Shows a list of statements that the caller has fetched, in one of three states: a skeleton while
 * loading, tables when there are statements, or a card saying there are none yet. Pulling down
 * calls the caller's `refetch`, and pressing a statement opens its `url` in the browser.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { StatementsSkeleton } from '@/modules/creditCard/statements/StatementsSkeleton';
import { StatementTables } from '@/modules/creditCard/statements/StatementTables';
import type { Statement } from './endpoints';
import './strings';

interface StatementsPageProps {
  /**
   * Left out, it becomes an empty list, so the page shows the empty card once loading is over.
   */
  statements?: Statement[];
  isLoading: boolean;
  refetch: () => unknown;
  /**
   * Shared by the skeleton, the layout and the tables; the empty card adds `-empty` to it.
   */
  testID: string;
}

/** The monthly statements of one product. */
export function StatementsPage({
  statements = [],
  isLoading,
  refetch,
  testID,
}: StatementsPageProps) {
  // This hook has to stay above the early return, since React needs the same hooks in the same
  // order on each render.
  const headerHeight = useHeaderHeight();
  if (isLoading) return <StatementsSkeleton testID={testID} />;
  return (
    <ScrollLayout
      headerHeight={headerHeight}
      withoutGutter
      enableRefresh
      onRefresh={refetch}
      testID={testID}
    >
      {statements.length > 0 ? (
        <StatementTables
          items={statements.map(({ statement_id, period_start_date, url }) => ({
            date: period_start_date,
            statementId: statement_id,
            url,
          }))}
          onItemPress={({ url }) => openUrlInBrowser(url)}
          testID={testID}
        />
      ) : (
        <Card marginTop="m" marginHorizontal="gutter">
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('statementsNoStatementAvailableText')}
            leftColumnSecondaryLabel={templateTs1('statementsNotifyYouText')}
            multilineSecondaryLabel
            chevron={false}
            testID={`${testID}-empty`}
          />
        </Card>
      )}
    </ScrollLayout>
  );
}
