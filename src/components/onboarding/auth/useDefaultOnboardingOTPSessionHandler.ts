import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import type { Logger } from '@/core/logger/baseLogger';
import type { ProductType } from '@/core/products/productTypes';
import { useLazyGetProfileUserLimitedQuery } from '@/core/profile/profileQueries';
import type { Session } from '@/core/session/types';
import { handleUserStatusOTPLogin } from '@/domain/onboarding/signUp/handleUserStatusOTPLogin';
import { useCreateAuthUserIfNeeded } from '@/domain/onboarding/signUp/useCreateAuthUserIfNeeded';
import { useOnAccountRedemptionFlow } from '@/domain/onboarding/signUp/useOnAccountRedemptionFlow';
import { useOnboardingBootstrapQueries } from '@/domain/onboarding/signUp/useOnboardingBootstrapQueries';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { useStartMagicLink } from '@/domain/onboarding/signUp/useStartMagicLink';
import { useAuthForOnboardingContext } from './AuthForOnboardingProvider';
import type { AuthForOnboardingNavigation, AuthForOnboardingRoutes } from './routes';

interface Options {
  productType?: ProductType;
  phoneNumber: string;
  logger: Logger;
  navigation: AuthForOnboardingNavigation;
  /** The number's old account was given up: another code is on its way. */
  onAccountRedemptionFlow: () => void;
}

type Proofs = AuthForOnboardingRoutes['OnboardingExistingAuthProfileInterstitial'];

/** Gives a function that leads on from an accepted code, to the product or to the account there is. */
export function useDefaultOnboardingOTPSessionHandler(options: Options) {
  const { productType, phoneNumber, logger, navigation, onAccountRedemptionFlow } = options;
  const { getOnboardingCallbacks, setExistingAuthProfileDisplayName } =
    useAuthForOnboardingContext();
  const replaceScreen = useReplaceScreen();
  const createAuthUserIfNeeded = useCreateAuthUserIfNeeded();
  const { lazyCallOnboardingBootstrapQueries } = useOnboardingBootstrapQueries();
  const startMagicLink = useStartMagicLink();
  const { shouldTriggerRedemptionFlow, triggerRedemptionFlow } = useOnAccountRedemptionFlow();
  const [triggerUserEnrollmentsQuery] = useLazyGetUserEnrollmentsQuery();
  const [getLimitedProfile] = useLazyGetProfileUserLimitedQuery();

  const welcomeNewUser = async () => {
    const mustProveEmail = await createAuthUserIfNeeded({ productIntent: productType });
    // Nobody waits for it, and the onboarding goes on without it.
    lazyCallOnboardingBootstrapQueries(!mustProveEmail).catch(() => {});
    if (mustProveEmail) replaceScreen('CompleteEmailPasswordless');
    else await getOnboardingCallbacks().onUserCreatedAndReadyToOnboard();
  };

  return (session: Session) => {
    const greetOwner = (proofs: Proofs) => async () => {
      const { userId = '' } = session;
      if (await shouldTriggerRedemptionFlow(userId)) {
        await triggerRedemptionFlow({ phoneNumber, userId });
        onAccountRedemptionFlow();
        return 'more';
      }
      const { data } = await getLimitedProfile();
      setExistingAuthProfileDisplayName(
        data?.preferred_name || data?.full_legal_name?.split(' ')[0] || undefined,
      );
      navigation.replace('OnboardingExistingAuthProfileInterstitial', proofs);
    };
    return handleUserStatusOTPLogin<unknown>({
      session,
      logger,
      triggerUserEnrollmentsQuery,
      onIsUnassociatedUser: welcomeNewUser,
      onIsOnboardingUser: welcomeNewUser,
      onMagicLinkStepUpRequired: () => startMagicLink(),
      onIsAccountReady: () => getOnboardingCallbacks().onExistingUserEnteredPasscode(),
      onIsPasscodeRequired: greetOwner({ hasPasscode: true }),
      onIsVerifyTaxIdRequired: greetOwner({ hasSsnIdentity: true }),
      onIsSetPasscodeRequired: greetOwner({}),
    });
  };
}
