import type { AUTH0_EMAIL_REALM, AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { loginPasswordless } from '@/core/auth/loginPasswordless';
import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import { baseLogger } from '@/core/logger/baseLogger';
import { useSessionManager } from '@/core/managers/useSessionManager';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { setSession } from '@/core/session/setSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectOauth } from '@/core/store/slices/oauthSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { useShowUnfinishedAccount } from '../hooks/useShowUnfinishedAccount';
import { useSignInNavigation } from '../hooks/useSignInNavigation';
import { useStartMagicLink } from '../magicLink/useStartMagicLink';
import { handleUserStatusOTPLogin } from './handleUserStatusOTPLogin';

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
export function useFormSubmitOTP(options: Options) {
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

  return async (otp: string): Promise<void> => {
    const login = { username, otp, realm, deviceFingerprint, partner };
    const token = await loginPasswordless(login);
    const session = await setSession(token, token.refreshToken);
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
}
