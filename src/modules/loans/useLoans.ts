import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectAllPosLoanPocketNotCompleted } from '@/domain/loans/loanPocketSelectors';

/** The customer's loans, and how far they have loaded. */
export function useLoans() {
  const userId = useAppSelector(selectUserId);
  const { currentData, isError, refetch } = useGetLoanPocketsQuery({ userId }, { skip: !userId });
  return {
    userId,
    isKnown: currentData !== undefined,
    hasFailed: isError,
    refetch,
    activeLoans: useAppSelector(selectAllPosLoanPocketNotCompleted(userId)),
  };
}
