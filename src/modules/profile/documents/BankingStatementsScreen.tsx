/*
 * Fetches the signed-in customer's banking statements and leaves their display to
 * `StatementsPage`.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingStatementsQuery } from './bankingStatementsApi';
import { StatementsPage } from './StatementsPage';

export function BankingStatementsScreen() {
  const userId = useAppSelector(selectUserId);
  // Each mount fetches again, even with a cached list; `isLoading` covers only the first load, so
  // a refresh keeps the list on screen.
  const { data, isLoading, refetch } = useGetBankingStatementsQuery(
    { userId },
    { refetchOnMountOrArgChange: true },
  );
  return (
    <StatementsPage
      statements={data}
      isLoading={isLoading}
      refetch={refetch}
      testID="banking-statements"
    />
  );
}
