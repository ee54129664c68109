/*
 * Combines three store selectors and one hook into one boolean, which is true for an active
 * banking user with enrollments who is neither lite nor restricted.
 */
import {
  selectHasEnrollments,
  selectIsBankingActiveUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsBankingLiteUser } from '@/domain/bankingUser/bankingUserSelectors';
import { useIsRestrictedUser } from '@/domain/bankingUser/useIsRestrictedUser';

/** Whether the tab bar has the button that moves money. */
export function useCanUserViewCashControl(): boolean {
  // The hooks run before their results are combined: called inside the && chain, a false value
  // would skip later ones and change the hook order between renders.
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isBankingLite = useAppSelector(selectIsBankingLiteUser);
  const hasEnrollments = useAppSelector(selectHasEnrollments);
  const { isRestrictedUser } = useIsRestrictedUser();
  return isBankingActive && !isBankingLite && !isRestrictedUser && hasEnrollments;
}
