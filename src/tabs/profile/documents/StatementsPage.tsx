/*
 * Shows the statements of one product in tables whose entries open in the browser, and connects
 * that page to the banking and invest queries. Each screen runs its own query and passes the whole
 * result on, of which the page needs only a few fields. From these it chooses between skeleton,
 * tables, failure card and empty card, and both pulling to refresh and retrying call the query's
 * refetch.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { StatementsSkeleton } from '@/components/statements/StatementsSkeleton';
import { StatementTables } from '@/components/statements/StatementTables';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingStatementsQuery } from '@/domain/documents/documentsApi';
import type { Statement } from '@/domain/documents/endpoints';
import { useGetInvestStatementsQuery } from '@/domain/invest/investApi';
import './strings';

/** What a page of papers needs of the query that lists them. */
export type DocumentsQuery<Document> = {
  /**
   * Undefined means that no list has arrived, an empty array that there are no statements.
   */
  data?: Document[];
  /**
   * True during a refetch as well as the first load, so alone it can't tell whether there is
   * something to show.
   */
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
};

interface StatementsPageProps {
  query: DocumentsQuery<Statement>;
  testID: string;
}

/** The monthly statements of one product. */
export function StatementsPage({ query, testID }: StatementsPageProps) {
  const headerHeight = useHeaderHeight();
  const { data: statements, isFetching, isError, refetch } = query;
  // Only a fetch without data shows the skeleton. A refresh keeps the list on screen, while a
  // retry after a failed first load brings the skeleton back.
  if (!statements && isFetching) return <StatementsSkeleton testID={testID} />;
  // Statements win over an error: if a refresh fails with a list at hand, the tables stay. The
  // failure card needs both an error and a missing or empty list.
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

/**
 * Gives the fields the names that the tables use. The url goes along so that a press can open it
 * without looking the statement up again.
 */
const toItem = ({ statement_id, period_start_date, url }: Statement) => ({
  date: period_start_date,
  statementId: statement_id,
  url,
});

const NoStatementsCard = () => (
  <Card marginTop="m">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('statementsNoStatementAvailableText')}
      leftColumnSecondaryLabel={templateTs1('statementsNotifyYouText')}
      multilineSecondaryLabel
      chevron={false}
      testID="no-statements"
    />
  </Card>
);

export function BankingStatementsScreen() {
  const userId = useAppSelector(selectUserId);
  // Fetches again at each mount, while a list already in the cache is shown in the meantime.
  const query = useGetBankingStatementsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return <StatementsPage query={query} testID="banking-statements" />;
}

export function InvestStatementsScreen() {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  // A skipped query is neither fetching nor failed, so without an account id the page comes to the
  // card for no statements.
  const query = useGetInvestStatementsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return <StatementsPage query={query} testID="invest-statements" />;
}
