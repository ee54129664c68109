import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  selectApplicationId,
  selectIsResumingRetailApplication,
} from '@/core/onboarding/onboardingSelectors';
import {
  updateOnboardingFrontDoorVisited,
  updatePartner,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { useDetermineCoreKYCState } from '@/domain/onboarding/nextScreen/coreKyc';
import { selectDetermineStateData } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import type { OnboardingRoutes } from '../../routes';

/* The way from the front door to the activation of a card bought in the partner's store. */

const logger = new EnhancedLogger({ namespace: 'OnboardingPlatform', teamTag: 'DOR' });

const FOR_CARD = { partner: Partner.GROVANE_RETAIL, productIntent: PRODUCT_TYPES.VANTU_BANKING };

/** Gives a function that notes what the customer came for, and goes on with a card begun earlier. */
function useBeginRetailActivation(currPage: string) {
  const navigation = useNavigation<NavigationProp<OnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const getIsResuming = useLazySelector(selectIsResumingRetailApplication);
  const getData = useLazySelector(selectDetermineStateData);
  const applicationId = useAppSelector(selectApplicationId);
  const { getNextCoreKYCRoute } = useDetermineCoreKYCState({
    currPage,
    applicationId,
    // The first front door stands before the sign-up, when there is no profile to read.
    skipProfileUserQuery: !useAppSelector(selectSessionExists),
  });

  return (): { isResumed: boolean } => {
    dispatch(updatePartner(FOR_CARD.partner));
    dispatch(updateProductIntent(FOR_CARD.productIntent));
    const isResumed = getIsResuming();
    if (isResumed) {
      const onboardingFrontDoorState = { visited: true };
      openOnboardingRoute(
        navigation,
        getNextCoreKYCRoute({ ...getData(), ...FOR_CARD, onboardingFrontDoorState }),
      );
    }
    return { isResumed };
  };
}

/** At the front door that comes first: the customer may have to sign up yet. */
export function useHandleRetailActivationSelection({
  currentRouteName,
}: {
  currentRouteName: string;
}) {
  const navigation = useNavigation<NavigationProp<OnboardingRoutes>>();
  const track = useAnalyticsTrack();
  const begin = useBeginRetailActivation(currentRouteName);
  const isFrontDoorAfterOTPEnabled = useBooleanFlag('front-door-after-otp-enabled');
  const sessionExists = useAppSelector(selectSessionExists);

  return () => {
    if (begin().isResumed) return;
    const properties = { isFrontDoorAfterOTPEnabled, sessionExists };
    logger.info('Front Door Retail activation started', properties);
    void track('Front Door Retail activation started', properties);
    if (isFrontDoorAfterOTPEnabled && sessionExists) {
      navigation.navigate('OnboardingActivateCardDetails');
    } else {
      navigation.navigate('StartPhonePasswordlessOnboardingScreen', { phoneNumber: '' });
    }
  };
}

/** At the front door of those who have signed up. */
export function useActivateCard() {
  const navigation = useNavigation<NavigationProp<OnboardingRoutes>>();
  const dispatch = useAppDispatch();
  const begin = useBeginRetailActivation('OnboardingFrontDoorScreen');
  return () => {
    dispatch(updateOnboardingFrontDoorVisited(true));
    if (!begin().isResumed) navigation.navigate('OnboardingActivateCardDetails');
  };
}
