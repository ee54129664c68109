import type { AUTH0_EMAIL_REALM, AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import { baseLogger } from '@/core/logger/baseLogger';
import { Partner } from '@/core/products/partner';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectOauth } from '@/core/store/slices/oauthSlice';
import { useGetPartner, useGetProduct } from '../onboardingProducts';
import { isRetailOnboardingUser } from '../retailOnboarding';
import { handleUserStatusOTPLogin } from './handleUserStatusOTPLogin';
import { useCompletePasswordless } from './useCompletePasswordless';
import { useHandleOnboardUser } from './useHandleOnboardUser';
import { useOpenFoundAccount } from './useOpenFoundAccount';
import { useReplaceScreen } from './useReplaceScreen';
import { useResumePartnerVisit } from './useResumePartnerVisit';
import { useStartMagicLink } from './useStartMagicLink';

const logger = baseLogger.extend('SUBMIT_OTP');

interface Options {
  realm: typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM;
  /** The phone number, with its country code, or the e-mail that the code went to. */
  username: string;
  /** For whoever signs in without having an account. Whoever signs up gets one. */
  onUnassociatedUser?: () => void;
}

/** Signs in with a one-time code and leads on to what the account asks for next. */
export function useFormSubmitOTP({ realm, username, onUnassociatedUser }: Options) {
  const isSigningUp = onUnassociatedUser === undefined;
  const completePasswordless = useCompletePasswordless(isSigningUp ? 'onboarding' : 'login');
  const replaceScreen = useReplaceScreen();
  const { signIn } = useSessionManager();
  const [triggerUserEnrollmentsQuery] = useLazyGetUserEnrollmentsQuery();
  const { isInFlow: isInOauthFlow } = useAppSelector(selectOauth);
  const { handleOnboardUser } = useHandleOnboardUser();
  const startMagicLink = useStartMagicLink();
  const openFoundAccount = useOpenFoundAccount();
  const existingAccount = useExistingAccountScreens();
  const resumePartnerVisit = useResumePartnerVisit();

  return {
    redeem: (otp: string) => completePasswordless({ username, otp, realm }),
    goOn: (session: Session) =>
      handleUserStatusOTPLogin<unknown>({
        session,
        logger,
        triggerUserEnrollmentsQuery,
        isInOauthFlow,
        onIncompleteOnboardingOauthError: () => replaceScreen('IncompleteOnboardingOauthError'),
        onIsUnassociatedUser: onUnassociatedUser ?? handleOnboardUser,
        onIsAccountReady: isSigningUp ? openFoundAccount : signIn,
        onIsPasscodeRequired: () =>
          replaceScreen(isSigningUp ? existingAccount.passcode : 'LoginWithPasscode'),
        onIsVerifyTaxIdRequired: () => {
          if (isSigningUp) replaceScreen(existingAccount.taxId);
          else replaceScreen('VerifyTaxId', { userId: session.userId ?? '' });
        },
        onIsSetPasscodeRequired: async () => {
          if (isSigningUp && (await resumePartnerVisit(session))) return;
          replaceScreen('SetPasscode', { inAccountRecovery: isSigningUp });
        },
        onMagicLinkStepUpRequired: () => startMagicLink(),
        onIsOnboardingUser: handleOnboardUser,
      }),
  };
}

/** Where someone signing up proves that the account under their phone number is theirs. */
function useExistingAccountScreens() {
  const { product: productIntent } = useGetProduct();
  const { partner } = useGetPartner();
  if (partner === Partner.GROVANE_MONEY_SERVICES) {
    const screen = 'QuilletOnboardingExistingAccountScreen';
    return { passcode: screen, taxId: screen } as const;
  }
  return isRetailOnboardingUser({ productIntent, partner })
    ? ({
        passcode: 'OnboardingActivateCardExistingAccount',
        taxId: 'OnboardingActivateCardExistingAccountVerifySSN',
      } as const)
    : ({ passcode: 'ExistingAccount', taxId: 'ExistingAccountVerifySSN' } as const);
}
