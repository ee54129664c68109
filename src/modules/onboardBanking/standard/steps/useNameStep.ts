import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { Names } from '@/components/onboarding/NameFields';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { getSession } from '@/core/session/getSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { logger, logWithApplication } from '@/domain/onboarding/banking/applicationRules';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { canApply } from '@/domain/onboarding/scopeRules';
import { useTellStepFailure } from '@/domain/onboarding/useTellStepFailure';
import type { OnboardBankingRoutes } from '../../routes';
import { useOnboardBankingNavigation } from '../stack/useOnboardBankingNavigation';
import { useBeginApplication } from './useBeginApplication';
import { useTemporaryPartnerFlow } from './useTemporaryPartnerFlow';

/**
 * Gives what the name's button does. Whoever isn't signed in yet signs in first; the application can
 * only begin once it is known whose it is.
 */
export function useNameStep() {
  const navigation = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  const openNextScreen = useOnboardBankingNavigation();
  const tellFailure = useTellStepFailure((application) => openNextScreen({ application }));
  const getApplication = useLazySelector(selectApplication);
  const updateName = useUpdateNameIfNeeded();
  const leavePartner = useTemporaryPartnerFlow();
  const begin = useBeginApplication();
  const signInFirst = useSignInFirst(begin);

  return async (names: Names) => {
    const application = getApplication();
    try {
      if (!application) {
        // Who has reloaded the page isn't asked for their number again.
        if (canApply(await getSession())) return await begin(names);
        logger.info('User has no application: sent into the auth flow');
        signInFirst(names);
        return;
      }
      if (application.referral_context) {
        await leavePartner({ ...names, application });
        return;
      }
      logWithApplication(application);
      // It may have been corrected since.
      await updateName({ ...names, application });
      logger.info('User has existing application: sent to contact info');
      navigation.navigate('OnboardBankingContactInfo');
    } catch (error) {
      logger.error('Going on with the application failed', { error });
      await tellFailure(error);
    }
  };
}

/** Gives a function that opens the sign-in, and tells it where each of its ends leads. */
function useSignInFirst(begin: ReturnType<typeof useBeginApplication>) {
  const navigation = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  const dispatch = useAppDispatch();
  const { signIn } = useSessionManager();
  const auth = useAuthForOnboardingContext();

  return (names: Names) => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: () => begin(names),
      onUnrecoverableError: () => void dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: signIn,
      onExistingUserEnteredNonPasscodeSecondFactor: async () =>
        navigation.navigate('OnboardBankingSetPasscode', { skipPollBankingEnrollment: true }),
    });
    auth.setAuthForOnboardingProduct(PRODUCT_TYPES.VANTU_BANKING);
    auth.setAuthForOnboardingLogger(logger);
    // Whoever gets there counts it among their steps, wherever they came from.
    navigation.navigate('AuthForOnboarding', { step: 1, totalSteps: 4 });
  };
}
