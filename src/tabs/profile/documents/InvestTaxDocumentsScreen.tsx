/*
 * Shows the tax documents of the invest account: the screen picks the account and runs the query,
 * and the shared page draws the result.
 */
import { useRoute } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInvestTaxDocumentsQuery } from '@/domain/invest/investDocumentsApi';
import { TaxDocumentsPage } from './TaxDocumentsPage';

export function InvestTaxDocumentsScreen() {
  useScreenFocusTimer(useRoute().name);
  const account_id = useAppSelector(selectInvestEnrollmentId);
  // Nothing is requested without an account id. With one, each mount fetches again, even when a
  // cached list exists.
  const query = useGetInvestTaxDocumentsQuery(account_id ? { account_id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return <TaxDocumentsPage query={query} testID="invest-tax-documents" />;
}
