/*
 * Fetches the statements of the customer's invest account and hands the query to the shared page.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInvestStatementsQuery } from '@/domain/invest/investDocumentsApi';
import { StatementsPage } from './StatementsPage';

export function InvestStatementsScreen() {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  // skipToken holds the request back while there is no enrollment id, and spares the query a
  // possibly undefined account_id.
  const query = useGetInvestStatementsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return <StatementsPage query={query} testID="invest-statements" />;
}
