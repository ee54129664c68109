/*
 * Holds the state behind the code screen: the digits, the merge they start and the request for
 * another code. A full code goes to merge, which either throws for the entry to explain, moves to
 * the terminal screen, or waits for the session of the remaining account and opens it. The entry
 * therefore deals just with errors after which another try makes sense.
 */
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useDigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { isAuthOTPInvalidCodeApiError } from '@/core/api/apiErrorPredicates';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAccountRecoveryMerge } from '@/domain/onboarding/accountMerge/useAccountRecoveryMerge';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { waitForMergedAccount } from '@/domain/onboarding/signUp/waitForMergedAccount';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import { useOpenMergedAccount } from './useOpenMergedAccount';
import { useTrackMerge } from './useTrackMerge';
import '@/core/forms/schemas/strings';
import '@/core/forms/otp/strings';
import '@/components/codeEntry/strings';

const logger = baseLogger.extend('AccountRecoveryMerge');

/**
 * The texts of the code screen speak of six digits, so the two must change together.
 */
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

  // No session means that the wait ran out. Replacing the code screen, rather than going on from
  // it, keeps the customer from coming back to a code that has already been used.
  const goOn = async () => {
    const session = await waitForMergedAccount();
    if (session) await openMergedAccount(session);
    else navigation.replace('AccountRecoveryMergeTimeout');
  };

  const merge = async (otp: string): Promise<'more' | undefined> => {
    try {
      await mergeAccounts(otp);
    } catch (error) {
      // Tracked before the errors are sorted, so a mistyped code is reported as well, while the
      // error log below is kept for failures that end the merge.
      trackMerge('completeAccountRecovery', { error });
      // Another code may be the right one, and this one may not have been looked at.
      if (isAuthOTPInvalidCodeApiError(error) || isReplyLost(error) || isNotSent(error)) {
        throw error;
      }
      logger.error('Failed to merge accounts', { error, origin });
      navigation.navigate('AccountRecoveryMergeTerminal');
      return 'more';
    }
    trackMerge('completeAccountRecoverySuccess');
    // From here the code has been accepted. The flag covers the wait and the opening of the
    // account, and is lowered in either outcome.
    setIsMerging(true);
    await goOn().finally(() => setIsMerging(false));
  };

  const { clear, ...entry } = useDigitsEntry({
    length: CODE_LENGTH,
    submit: merge,
    // A wrong code gets its own text and no keepsDigits. After a lost reply the same six digits
    // may still be right, so they stay for another try.
    explain: (error) =>
      isAuthOTPInvalidCodeApiError(error)
        ? { text: templateTs1('passwordlessCodeErrorText') }
        : { text: templateTs1('passwordlessCodeNotCheckedText'), keepsDigits: true },
  });

  const resend = async () => {
    // The digits belong to the earlier code, so they go before the request, even if that request
    // then fails.
    clear();
    try {
      // The returned screen name is ignored here, since the customer already is where the code is
      // entered.
      await startAccountRecovery();
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch (error) {
      logger.error('Failed to send another code', { error, origin });
      dispatch(showErrorModal());
    }
  };
  return { ...entry, email, isMerging, resend, uiProduct };
}
