import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** Other banks are linked to the checking account. */
export const useIsLinkedAccountsMenuVisible = (): boolean =>
  useAppSelector(selectIsBankingActiveUser);
