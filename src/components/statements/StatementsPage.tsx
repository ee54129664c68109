import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { StatementsSkeleton } from './StatementsSkeleton';
import { type StatementItem, StatementTables } from './StatementTables';
import './strings';

/** What a page of papers needs of the query that lists them. */
export type DocumentsQuery<Document> = {
  data?: Document[];
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
};

interface StatementsPageProps {
  query: DocumentsQuery<StatementItem>;
  onItemPress: (item: StatementItem) => void;
  testID: string;
}

/** The monthly statements of one product. */
export function StatementsPage({ query, onItemPress, testID }: StatementsPageProps) {
  const { data: statements, isFetching, isError, refetch } = query;
  if (!statements && isFetching) return <StatementsSkeleton testID={testID} />;
  return (
    <ScrollLayout withoutGutter enableRefresh onRefresh={refetch} testID={testID}>
      {statements?.length ? (
        <StatementTables items={statements} onItemPress={onItemPress} testID={testID} />
      ) : (
        <Box paddingHorizontal="gutter">
          {isError ? (
            <LoadFailedCard title={templateTs1('statementsFailed')} testID={`${testID}-failed`} />
          ) : (
            <NoStatementsCard />
          )}
        </Box>
      )}
    </ScrollLayout>
  );
}

const NoStatementsCard = () => (
  <Card>
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('statementsNoStatementAvailableText')}
      leftColumnSecondaryLabel={templateTs1('statementsNotifyYouText')}
      multilineSecondaryLabel
      chevron={false}
      testID="no-statements"
    />
  </Card>
);
