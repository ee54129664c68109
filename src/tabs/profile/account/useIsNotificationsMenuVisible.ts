import { selectHasEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** Whoever holds no product hears of nothing yet. */
export const useIsNotificationsMenuVisible = (): boolean => useAppSelector(selectHasEnrollments);
