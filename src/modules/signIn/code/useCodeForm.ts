import { useDigitsEntry } from '@/components/codeEntry/DigitsEntry';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { Auth0MaxAttemptsError } from '@/core/auth/authErrors';
import { type AUTH0_EMAIL_REALM, AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { loginPasswordless } from '@/core/auth/signInRequests';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import { useModal } from '@/core/hooks/useModal';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { setSession } from '@/core/session/setSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectOauth } from '@/core/store/slices/oauthSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStartMagicLink } from '../magicLink/useStartMagicLink';
import { useProof } from '../useProof';
import { useShowUnfinishedAccount } from '../useRouteByUserStatus';
import { useSignInNavigation } from '../useSignInNavigation';
import { handleUserStatusOTPLogin } from './handleUserStatusOTPLogin';
import '@/core/forms/schemas/strings';
import '@/components/codeEntry/strings';
import './strings';

const CODE_LENGTH = 6;

type Recipient = Pick<
  Parameters<typeof useFormSubmitOTP>[0],
  'realm' | 'username' | 'isNewCustomer'
>;

/** The code that was sent to a phone number or e-mail, and what comes of it. */
export function useCodeForm(recipient: Recipient) {
  const { realm } = recipient;
  const dispatch = useAppDispatch();
  const unassociatedUser = useModal();
  const { submit, code } = useFormSubmitOTP({
    ...recipient,
    onUnassociatedUser: unassociatedUser.open,
  });
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: realm,
    wrongText: templateTs1('passwordlessCodeErrorText'),
    notCheckedText: templateTs1('passwordlessCodeNotCheckedText'),
    keepsDigits: true,
    showError: async () => {
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    },
  });
  const entry = useDigitsEntry({
    length: CODE_LENGTH,
    submit,
    explain: (error) => {
      if (error instanceof Auth0MaxAttemptsError) {
        return { text: templateTs1('passwordlessCodeTooManyTriesText') };
      }
      const refusal = explain(error);
      return code.isAccepted()
        ? { ...refusal, text: templateTs1('passwordlessCodeAcceptedText') }
        : refusal;
    },
  });

  return {
    ...entry,
    clear: () => {
      code.forget();
      entry.clear();
    },
    lockedAccountModal,
    unassociatedUserModal: {
      isUnassociatedPhoneNumber: realm === AUTH0_SMS_REALM,
      isVisible: unassociatedUser.isVisible,
      closeModal: unassociatedUser.close,
    },
  };
}

const logger = baseLogger.extend('SUBMIT_OTP');

interface Options {
  realm: typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM;
  /** The phone number, with its country code, or the e-mail that the code went to. */
  username: string;
  onUnassociatedUser: () => void;
  /** Someone signing up, who may not know that the account exists. */
  isNewCustomer?: boolean;
}

/** Signs in with a one-time code and leads on to what the account asks for next. */
function useFormSubmitOTP(options: Options) {
  const { realm, username, onUnassociatedUser, isNewCustomer } = options;
  // A code works once, so there is no way back to where it was asked for.
  const { replace } = useSignInNavigation();
  const { signIn } = useSessionManager();
  const [triggerUserEnrollmentsQuery] = useLazyGetUserEnrollmentsQuery();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const partner = useAppSelector(selectPartner);
  const { isInFlow: isInOauthFlow } = useAppSelector(selectOauth);
  const showUnfinishedAccount = useShowUnfinishedAccount();
  const startMagicLink = useStartMagicLink();
  const code = useProof(async (otp) => {
    const token = await loginPasswordless({ username, otp, realm, deviceFingerprint, partner });
    return setSession(token, token.refreshToken);
  });

  const submit = async (otp: string): Promise<void> => {
    const session = await code.prove(otp);
    await handleUserStatusOTPLogin<unknown>({
      session,
      logger,
      triggerUserEnrollmentsQuery,
      isInOauthFlow,
      onIncompleteOnboardingOauthError: () => replace('IncompleteOnboardingOauthError'),
      onIsUnassociatedUser: isNewCustomer ? showUnfinishedAccount : onUnassociatedUser,
      onIsAccountReady: signIn,
      onIsPasscodeRequired: () => replace(isNewCustomer ? 'ExistingAccount' : 'LoginWithPasscode'),
      onIsVerifyTaxIdRequired: () => {
        if (isNewCustomer) replace('ExistingAccountVerifySSN');
        else replace('VerifyTaxId', { userId: session.userId ?? '' });
      },
      onIsSetPasscodeRequired: () => replace('SetPasscode'),
      onMagicLinkStepUpRequired: startMagicLink,
      onIsOnboardingUser: showUnfinishedAccount,
    });
  };
  return { submit, code };
}
