import { useEffect } from 'react';
import { getLaunchArgument } from '@/core/settings/environment';
import { useUserManager } from '@/core/signIn/UserManager';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectSessionCount, updateSessionCount } from '@/core/store/slices/sessionSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { sessionLogger as logger } from './sessionLogger';

export const sessionCountKey = (userId: string) => `${userId}:SESSION_COUNT`;

/** Every start, sign-in and unlocking that lets the customer in is one more session on this device. */
export function useCountSessions() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const { isBootstrapped } = useUserManager();

  useEffect(() => {
    if (!isBootstrapped || !userId) return;
    const key = sessionCountKey(userId);
    void getItemFromAsyncStorage(key)
      .catch(() => null)
      .then((stored) => {
        const count = (Number(stored) || 0) + 1;
        dispatch(updateSessionCount(count));
        return setItemInAsyncStorage(key, String(count));
      });
  }, [isBootstrapped, userId, dispatch]);
}

/** How many times the customer has used the app; tests may say so themselves. */
export function getSessionCount(): number {
  try {
    const mocked = Number(getLaunchArgument('mockUserSessionCount'));
    return mocked || selectSessionCount(vantuStore.store.getState());
  } catch (error) {
    logger.error('Failed to retrieve session count', { error });
    return 0;
  }
}
