import { selectIsBankingLiteUser } from '@/core/bankingUser/bankingUserSelectors';
import {
  selectHasEnrollments,
  selectIsBankingActiveUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useIsRestrictedUser } from './useIsRestrictedUser';

/** Whether the tab bar has the button that moves money. */
export function useCanUserViewCashControl(): boolean {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isBankingLite = useAppSelector(selectIsBankingLiteUser);
  const hasEnrollments = useAppSelector(selectHasEnrollments);
  const { isRestrictedUser } = useIsRestrictedUser();
  return isBankingActive && !isBankingLite && !isRestrictedUser && hasEnrollments;
}
