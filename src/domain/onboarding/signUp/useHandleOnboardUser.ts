import { StackActions, useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { baseLogger } from '@/core/logger/baseLogger';
import { updateEntryPoint } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { useGetPartner, useGetProduct } from '../onboardingProducts';
import { isRetailOnboardingUser } from '../retailOnboarding';
import { useExitOnboarding } from '../useExitOnboarding';
import { useHandleStartUserAuth } from './useHandleStartUserAuth';
import { useReplaceScreen } from './useReplaceScreen';

const logger = baseLogger.extend('HANDLE_ONBOARDING_USER');

/** Gives the way into onboarding for whoever has proven a phone number and has no account yet. */
export function useHandleOnboardUser() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const replaceScreen = useReplaceScreen();
  const { product, isProductFromIntent } = useGetProduct();
  const { partner } = useGetPartner();
  const { handleStartUserAuth } = useHandleStartUserAuth();
  const { exitOnboarding } = useExitOnboarding();
  const productIntent = isProductFromIntent ? product : undefined;

  /** An onboarding that is open goes on; else it takes the place of the sign-in's code. */
  const openOnboarding = (screen: string) =>
    navigation.dispatch(StackActions.popTo('Onboarding', { screen }));

  const handleOnboardUser = async () => {
    // Products count no step for the number, which they won't ask for.
    dispatch(updateEntryPoint('welcome'));
    void track('OnboardingUser', {
      product_intent: productIntent,
      is_front_door_eligible: productIntent === undefined,
    });
    if (!isRetailOnboardingUser({ productIntent, partner })) {
      openOnboarding('OnboardingStartUserAuthScreen');
      return;
    }
    logger.info('starting experimental routing');
    try {
      const mustProveEmail = await handleStartUserAuth();
      if (mustProveEmail) replaceScreen('CompleteEmailPasswordless');
      else openOnboarding('OnboardingDetermineUserStateScreen');
    } catch (error) {
      logger.error('Onboarding StartUserAuth Error - Unable to create user.', { error });
      dispatch(showErrorModal());
      exitOnboarding();
    }
  };
  return { handleOnboardUser };
}
