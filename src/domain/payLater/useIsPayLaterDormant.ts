import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsInactivePayLaterUser,
  selectIsPayLaterActiveUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetLoansAccountSummaryQuery } from './payLaterApi';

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
