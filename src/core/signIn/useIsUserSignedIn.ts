/*
 * Needs both a session and a user id other than '', so either alone gives false.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { selectUserId } from '@/core/store/slices/userSlice';

export function useIsUserSignedIn(): boolean {
  const userId = useAppSelector(selectUserId);
  return useAppSelector(selectSessionExists) && userId !== '';
}
