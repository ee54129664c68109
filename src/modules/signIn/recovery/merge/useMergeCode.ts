import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useDigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { isAuthOTPInvalidCodeApiError, readMember } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { hasUserId } from '@/core/session/accessToken';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { retryAsyncWithPredicate } from '@/core/time/retryAsync';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import { useAccountRecoveryMerge, useTrackMerge } from './useAccountRecoveryMerge';
import { useOpenMergedAccount } from './useOpenMergedAccount';
import '@/core/forms/schemas/strings';
import '@/core/forms/otp/strings';
import '@/components/codeEntry/strings';

const logger = baseLogger.extend('AccountRecoveryMerge');

const CODE_LENGTH = 6;

/** The code from the other account's e-mail, and the merge that it begins. */
export function useMergeCode() {
  const { codeSentTo, mergeAccounts, startAccountRecovery } = useAccountRecoveryMerge();
  // Sending another code takes the last answer away.
  const [email] = useState(codeSentTo);
  const [isMerging, setIsMerging] = useState(false);
  const navigation = useAccountRecoveryNavigation();
  const openMergedAccount = useOpenMergedAccount();
  const { origin, trackMerge } = useTrackMerge();
  const { uiProduct } = useGetProduct();
  const dispatch = useAppDispatch();
  const toast = useToast();

  const goOn = async () => {
    const session = await waitForMergedAccount();
    if (session) await openMergedAccount(session);
    else navigation.replace('AccountRecoveryMergeTimeout');
  };

  const merge = async (otp: string): Promise<'more' | undefined> => {
    try {
      await mergeAccounts(otp);
    } catch (error) {
      trackMerge('completeAccountRecovery', { error });
      if (!isFinalRefusal(error)) throw error;
      logger.error('Failed to merge accounts', { error, origin });
      navigation.navigate('AccountRecoveryMergeTerminal');
      return 'more';
    }
    trackMerge('completeAccountRecoverySuccess');
    setIsMerging(true);
    await goOn().finally(() => setIsMerging(false));
  };

  const { clear, ...entry } = useDigitsEntry({
    length: CODE_LENGTH,
    submit: merge,
    explain: (error) =>
      isAuthOTPInvalidCodeApiError(error)
        ? { text: templateTs1('passwordlessCodeErrorText') }
        : { text: templateTs1('passwordlessCodeNotCheckedText'), keepsDigits: true },
  });

  const resend = async () => {
    clear();
    try {
      await startAccountRecovery();
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch (error) {
      logger.error('Failed to send another code', { error, origin });
      dispatch(showErrorModal());
    }
  };
  return { ...entry, email, isMerging, resend, uiProduct };
}

const TRY_LATER = [401, 408, 429];

/** Whether the back end won't merge the accounts, whatever code it gets. */
function isFinalRefusal(error: unknown): boolean {
  const status = Number(readMember(error, 'status'));
  const isRefused = status >= 400 && status < 500 && !TRY_LATER.includes(status);
  return isRefused && !isAuthOTPInvalidCodeApiError(error);
}

const MAX_RETRY_COUNT = 20;

/** The session of the account that remains of two; nothing when that takes too long. */
export const waitForMergedAccount = (): Promise<Session | undefined> =>
  retryAsyncWithPredicate(
    refreshHeldSession,
    (session) => session !== undefined && hasUserId(session.token),
    MAX_RETRY_COUNT,
  ).catch(() => undefined);

/** Each time the held one: the tokens between the two accounts may belong to neither. */
async function refreshHeldSession() {
  const session = await getSession();
  if (!session) throw new Error('The customer has left');
  return refreshSession(session, 0);
}
