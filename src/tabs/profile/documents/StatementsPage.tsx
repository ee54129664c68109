import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Statement } from '@/domain/documents/endpoints';
import { StatementsSkeleton } from '@/modules/creditCard/statements/StatementsSkeleton';
import { StatementTables } from '@/modules/creditCard/statements/StatementTables';
import type { DocumentsQuery } from './DocumentsQuery';
import { NoStatementsCard } from './NoStatementsCard';
import './strings';

interface StatementsPageProps {
  query: DocumentsQuery<Statement>;
  testID: string;
}

const toItem = ({ statement_id, period_start_date, url }: Statement) => ({
  date: period_start_date,
  statementId: statement_id,
  url,
});

/** The monthly statements of one product. */
export function StatementsPage({ query, testID }: StatementsPageProps) {
  const headerHeight = useHeaderHeight();
  const { data: statements, isFetching, isError, refetch } = query;
  if (!statements && isFetching) return <StatementsSkeleton testID={testID} />;
  return (
    <ScrollLayout
      headerHeight={headerHeight}
      withoutGutter
      enableRefresh
      onRefresh={refetch}
      testID={testID}
    >
      {statements?.length ? (
        <StatementTables
          items={statements.map(toItem)}
          onItemPress={({ url }) => openUrlInBrowser(url)}
          testID={testID}
        />
      ) : (
        <Box paddingHorizontal="gutter">
          {isError ? (
            <LoadFailedCard
              title={templateTs1('statementsFailed')}
              onRetry={refetch}
              testID={`${testID}-failed`}
            />
          ) : (
            <NoStatementsCard />
          )}
        </Box>
      )}
    </ScrollLayout>
  );
}
