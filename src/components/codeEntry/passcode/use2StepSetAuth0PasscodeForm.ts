// biome-ignore-all lint/correctness/useHookAtTopLevel: a digit may follow the "use" of a hook's name
import { readMember } from '@/core/api/apiErrorPredicates';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { selectTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSelectors';
import { getSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandSetPasscodeMutation } from '@/domain/authUser/authUserCommands';
import { useSubmitPasscode } from '@/domain/onboarding/signUp/useSubmitPasscode';
import { useWalletClaimUnauthenticatedUser } from '@/domain/onboarding/signUp/useWalletClaimUnauthenticatedUser';
import { useSignInRefusal } from '../useSignInRefusal';
import { usePasscodeChoice } from './usePasscodeChoice';
import './choiceStrings';
import './strings';

interface Options {
  /** Leads on. When it fails, the customer types the passcode again. */
  onSuccess: (session: Session) => unknown;
  /** The passcode can't be set in this session. */
  onError: () => unknown;
}

/** Keeps the passcode that the customer chose, and signs in with it. */
export function use2StepSetAuth0PasscodeForm({ onSuccess, onError }: Options) {
  const { isInFlow: isClaiming, emailOwnershipToken } = useAppSelector(
    selectTamloGrvPoweredAuthFlow,
  );
  const [setPasscode] = useAuthenticationCommandSetPasscodeMutation();
  const submitPasscode = useSubmitPasscode();
  const claimAccount = useWalletClaimUnauthenticatedUser();
  const dispatch = useAppDispatch();
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotSavedText'),
    showError: () => dispatch(showErrorModal()),
  });

  const save = async (passcode: string): Promise<Session | undefined> => {
    if (isClaiming) {
      return claimAccount(passcode).catch(async (error) => {
        // The proof of the e-mail is good for one account and some minutes; a line that dropped spends nothing.
        const isRefused = readMember(error, 'status') !== undefined && !isReplyLost(error);
        const isOver = !emailOwnershipToken || (isRefused && !isNotSent(error));
        if (isOver || !(await getSession())) return undefined;
        throw error;
      });
    }
    const reply = setPasscode({ passcode });
    await reply;
    // Whoever took too long may have been signed out, and could type on for ever.
    if (!(await getSession())) return undefined;
    const { auth_properties } = await reply.unwrap();
    return submitPasscode({ passcode, username: auth_properties.username });
  };

  const choice = usePasscodeChoice({
    save: async (passcode) => {
      const session = await save(passcode);
      await (session ? onSuccess(session) : onError());
    },
    explain,
  });
  return { choice, lockedAccountModal };
}
