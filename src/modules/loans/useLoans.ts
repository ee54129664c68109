import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  selectAllPaidOffLoans,
  selectAllPosLoanPocketNotCompleted,
  selectAllPosLoanPockets,
} from '@/domain/loans/loanPocketSelectors';

/** The customer's loans, and what has come of reading them. */
export function useLoans() {
  const userId = useAppSelector(selectUserId);
  const query = useGetLoanPocketsQuery({ userId }, { skip: !userId });
  const loans = useAppSelector(selectAllPosLoanPockets(userId));
  const completedLoans = useAppSelector(selectAllPaidOffLoans(userId));
  return {
    userId,
    query,
    loans,
    /** Those with something left to pay. */
    activeLoans: useAppSelector(selectAllPosLoanPocketNotCompleted(userId)),
    /** Also those that are paid while a dispute about them is open. */
    openLoans: loans.filter((loan) => !completedLoans.includes(loan)),
    completedLoans,
  };
}
