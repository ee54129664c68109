/*
 * Fetches the user's banking statements, again at each mount, and leaves the loading, failed,
 * empty and filled states to the shared page.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingStatementsQuery } from '@/domain/documents/bankingStatementsApi';
import { StatementsPage } from './StatementsPage';

export function BankingStatementsScreen() {
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingStatementsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return <StatementsPage query={query} testID="banking-statements" />;
}
