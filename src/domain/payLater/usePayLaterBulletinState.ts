import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanRolledOver,
} from './loanPredicates';
import { useGetLoanByIdQuery } from './payLaterApi';

/** What a loan's own record gives reason to tell; nothing before it is loaded. */
export function usePayLaterBulletinState({ loanId = '' }: { loanId?: string }) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const { currentData: loan } = useGetLoanByIdQuery(
    { accountId, loanId },
    { skip: !accountId || !loanId },
  );
  return {
    isLoanDelinquent: getIsLoanDelinquent(loan),
    isLoanRolledOver: getIsLoanRolledOver(loan),
    isLoanInDebtCollection: getIsLoanInDebtCollection(loan),
  };
}
