import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStepOf } from '@/components/onboarding/ApplicationTitle';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { Names } from '@/components/onboarding/NameFields';
import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { getSession } from '@/core/session/getSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useUpdateProfileName } from '@/domain/onboarding/answers/useUpdateProfile';
import { getEnrollments } from '@/domain/onboarding/handleUserStatus';
import { GeneralSessionError } from '@/domain/onboarding/onboardingErrors';
import { canApply } from '@/domain/onboarding/scopeRules';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import type { WalletOnboardingRoutes } from '../../routes';
import { chooseOrganicStep } from './chooseOrganicStep';

/** Gives what the name's button does. It is saved as soon as it is known whose it is. */
export function useOrganicNameStep() {
  const dispatch = useAppDispatch();
  const getUserId = useLazySelector(selectUserId);
  const saveName = useUpdateProfileName();
  const openNextStep = useOpenNextStep();
  const signInFirst = useSignInFirst();

  return async (names: Names) => {
    const begin = async () => {
      await saveName({ ...names, userId: getUserId() });
      await openNextStep();
    };
    if (!canApply(await getSession())) {
      signInFirst({ begin, goOnWithAccount: openNextStep });
      return;
    }
    try {
      await begin();
    } catch (error) {
      logger.error('Going on with the name failed', { error });
      dispatch(showErrorModal());
    }
  };
}

function useOpenNextStep() {
  const navigation = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const { signIn } = useSessionManager();
  const [triggerGetUserEnrollmentsQuery] = useLazyGetUserEnrollmentsQuery();

  return async () => {
    const session = await getSession();
    if (!session) {
      logger.error('Failed to get session.');
      throw new GeneralSessionError('Screen: WalletOnboardingFirstLastNameScreen');
    }
    const step = chooseOrganicStep(
      session,
      await getEnrollments({ session, triggerGetUserEnrollmentsQuery, logger }),
    );
    if (step === 'app') return signIn();
    navigation.navigate(step);
    exitAuthForOnboarding(navigation);
  };
}

type Ways = {
  /** For someone new. */
  begin: () => Promise<void>;
  /** For whoever turns out to have an account, whose name stays as it is. */
  goOnWithAccount: () => Promise<void>;
};

/** Gives a function that opens the sign-in, and tells it where each of its ends leads. */
function useSignInFirst() {
  const navigation = useNavigation<NavigationProp<WalletOnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const auth = useAuthForOnboardingContext();
  const progress = useStepOf('AuthForOnboarding');

  return ({ begin, goOnWithAccount }: Ways) => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: begin,
      onUnrecoverableError: () => void dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: goOnWithAccount,
      onExistingUserEnteredNonPasscodeSecondFactor: goOnWithAccount,
    });
    auth.setAuthForOnboardingProduct(PRODUCT_TYPES.TAMLO);
    auth.setAuthForOnboardingLogger(logger);
    navigation.navigate('AuthForOnboarding', progress);
  };
}
