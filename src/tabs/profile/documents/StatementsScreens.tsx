/*
 * Fetches banking and invest statements and shows both through one shared page. Each screen runs
 * its own query, and a common wrapper reshapes the statements into the page's items and opens a
 * pressed one in the browser. The other fields of the query pass through unchanged.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { type DocumentsQuery, StatementsPage } from '@/components/statements/StatementsPage';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingStatementsQuery } from '@/domain/documents/documentsApi';
import type { Statement } from '@/domain/documents/endpoints';
import { useGetInvestStatementsQuery } from '@/domain/invest/investApi';

export function BankingStatementsScreen() {
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingStatementsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return <LinkedStatements query={query} testID="banking-statements" />;
}

export function InvestStatementsScreen() {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  const query = useGetInvestStatementsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return <LinkedStatements query={query} testID="invest-statements" />;
}

/** Statements that each stand at an address of their own. */
const LinkedStatements = ({
  query,
  testID,
}: {
  /**
   * In RTK Query, currentData is undefined until the present argument has a result, whereas data
   * may still hold that of the previous one. The wrapper maps only this field and leaves undefined
   * as it is.
   */
  query: DocumentsQuery<Statement>;
  testID: string;
}) => (
  <StatementsPage
    query={{ ...query, currentData: query.currentData?.map(toItem) }}
    onItemPress={({ url }) => openUrlInBrowser(url)}
    testID={testID}
  />
);

const toItem = ({ statement_id, period_start_date, url }: Statement) => ({
  date: period_start_date,
  statementId: statement_id,
  url,
});
