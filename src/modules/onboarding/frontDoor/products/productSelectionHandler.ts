import {
  updateOnboardingFrontDoorGettingKYCRoute,
  updateOnboardingFrontDoorVisited,
  updatePostOnboarding,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import type { AppDispatch } from '@/core/store/createStore';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';
import { getUTMsForFrontDoor } from '@/domain/onboarding/frontDoorUtms';
import type { AnalyticsProperties } from '@/platform/analytics';

interface Options {
  /** Of the application that the customer has begun. */
  applicationId?: string;
  /** Those that have a value. */
  utms: Utms;
  dispatch: AppDispatch;
  track: (name: string, properties: AnalyticsProperties) => unknown;
  handleTamloWalletSelection: () => unknown;
  handleCreditScoreSelected: () => unknown;
  handleProductSelectionForExistingApplication: (productType: ProductType) => unknown;
  handleProductSelectionForNewApplication: (productType: ProductType) => unknown;
}

interface Selection {
  productType: ProductType;
  fromDeepLink?: boolean;
}

/** Makes the function that notes which product a customer chose, and starts its onboarding. */
export const productSelectionHandler =
  ({ applicationId, utms, dispatch, track, ...handlers }: Options) =>
  ({ productType, fromDeepLink = false }: Selection): unknown => {
    dispatch(updateOnboardingFrontDoorVisited(true));
    void track('OnboardingUser', {
      product_intent: productType,
      is_front_door_eligible: !fromDeepLink,
    });
    const ofFrontDoor = getUTMsForFrontDoor(productType);
    // A link that brought the customer has said where they come from.
    const isAttributed = fromDeepLink && Object.keys(utms).length > 0;
    if (ofFrontDoor && !isAttributed) dispatch(addUTMS(ofFrontDoor));
    dispatch(updatePostOnboarding({ channel: 'FRONT_DOOR' }));

    if (productType === PRODUCT_TYPES.TAMLO) {
      dispatch(updateProductIntent(productType));
      return handlers.handleTamloWalletSelection();
    }
    if (productType === PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS) {
      dispatch(updateProductIntent(productType));
      return handlers.handleCreditScoreSelected();
    }
    dispatch(updateOnboardingFrontDoorGettingKYCRoute(true));
    return applicationId
      ? handlers.handleProductSelectionForExistingApplication(productType)
      : handlers.handleProductSelectionForNewApplication(productType);
  };
