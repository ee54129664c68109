import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  selectChannel,
  selectProductIntent,
  selectReferralDetails,
} from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { useLazyDetermineState } from '@/domain/onboarding/nextScreen/determineState';
import { replaceByOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import {
  hasRequiredPersonData,
  useHandleStartApplication,
} from '@/domain/onboarding/useHandleStartApplication';

/** Gives a function that starts an application for a product, with what brought the customer here. */
export function useStartApplicationFor() {
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const getChannel = useLazySelector(selectChannel);
  const getReferral = useLazySelector(selectReferralDetails);
  const getProfile = useLazyGetProfileUser();
  const startApplication = useHandleStartApplication({ maxLimitReachedReturnsLatestData: true });

  return async (product_intent: ProductType) => {
    const profileUserOnboarding = await getProfile();
    // The application takes over what the profile knows, and asks for the rest.
    const hasNothingToTakeOver = !hasRequiredPersonData(profileUserOnboarding);
    const application = await startApplication({
      product_intent,
      attribution: getUtms(),
      channel: getChannel(),
      referrer_details: getReferral(),
      predicate: ({ people: [person] }) =>
        // Without the number that was proven, it would be asked for again.
        Boolean(person?.phone_number) && (hasNothingToTakeOver || hasRequiredPersonData(person)),
    });
    return { application, profileUserOnboarding };
  };
}

/** Starts one for the product that the customer came for, and goes on from there. */
export function useStartApplication() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const getProductIntent = useLazySelector(selectProductIntent);
  const startApplicationFor = useStartApplicationFor();
  const determineNextScreen = useLazyDetermineState();

  return async () => {
    const started = await startApplicationFor(getProductIntent() ?? PRODUCT_TYPES.VANTU_BANKING);
    replaceByOnboardingRoute(navigation, await determineNextScreen(started));
  };
}
