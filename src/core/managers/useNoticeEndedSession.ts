import { useCallback, useEffect } from 'react';
import { selectErrorModal } from '@/core/app/appSelectors';
import { hideErrorModal } from '@/core/app/appSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { giveUpSession } from './requirePasscode';
import { getLastingSession } from './restoreSignIn';
import { selectSignInStatus } from './signInStatusSlice';

const selectModal = selectErrorModal();

/** Sends the customer to sign in again when their session has ended, which errors may be a sign of. */
export function useNoticeEndedSession(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const getStatus = useLazySelector(selectSignInStatus);
  const { isVisible: hasError } = useAppSelector(selectModal);

  const notice = useCallback(async () => {
    if (getStatus() !== 'signedIn' || (await getLastingSession())) return;
    if (getStatus() !== 'signedIn') return;
    dispatch(hideErrorModal());
    await giveUpSession();
  }, [dispatch, getStatus]);

  useEffect(() => {
    if (hasError) void notice();
  }, [hasError, notice]);
  return notice;
}
