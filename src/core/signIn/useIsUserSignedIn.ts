import { dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

export function useIsUserSignedIn(): boolean {
  const userId = useAppSelector(selectUserId);
  return dangerouslyGetSessionFromStore() !== undefined && userId !== '';
}
