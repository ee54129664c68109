import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsInactivePayLaterUser,
  selectIsPayLaterActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useGetLoanByIdQuery, useGetLoansAccountSummaryQuery } from './payLaterApi';
import {
  getIsLoanDelinquent,
  getIsLoanInDebtCollection,
  getIsLoanRolledOver,
} from './payLaterRules';

export const usePayLaterEnabled = (): boolean => {
  const isOn = useBooleanFlag('user-can-view-pay-later');
  return useAppSelector(selectIsPayLaterUser) && isOn === true;
};

/** Whether the customer has no pay-later loan to look after at present. */
export function useIsPayLaterDormant(): boolean {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isActive = useAppSelector(selectIsPayLaterActiveUser);
  const isInactive = useAppSelector(selectIsInactivePayLaterUser);
  const { currentData } = useGetLoansAccountSummaryQuery(
    { accountId },
    { skip: !accountId || !isActive },
  );
  return isInactive || currentData?.state === 'HIDDEN';
}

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
