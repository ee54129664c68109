import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { Reading } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { StatementsSkeleton } from './StatementsSkeleton';
import { type StatementItem, StatementTables } from './StatementTables';
import './strings';

/** What a page of papers needs of the query that lists them. */
export interface DocumentsQuery<Document> extends Reading<Document[]> {
  refetch: () => unknown;
}

interface StatementsPageProps {
  query: DocumentsQuery<StatementItem>;
  onItemPress: (item: StatementItem) => void;
  testID: string;
}

/** The monthly statements of one product. */
export function StatementsPage({ query, onItemPress, testID }: StatementsPageProps) {
  // The skeleton brings a layout of its own.
  if (!query.currentData && query.isFetching) return <StatementsSkeleton testID={testID} />;
  return (
    <ScrollLayout enableRefresh onRefresh={query.refetch} testID={testID}>
      <Loaded
        query={query}
        skeleton={null}
        failedTitle={templateTs1('statementsFailed')}
        failedTestID={`${testID}-failed`}
      >
        {(statements) =>
          statements.length > 0 ? (
            <StatementTables
              items={statements}
              onItemPress={onItemPress}
              paddingHorizonal="none"
              testID={testID}
            />
          ) : (
            <NoStatementsCard />
          )
        }
      </Loaded>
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
