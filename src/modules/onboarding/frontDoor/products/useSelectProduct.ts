import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import {
  clearPartner,
  forgetPagesAhead,
  updateOnboardingFrontDoorGettingKYCRoute,
  updateOnboardingFrontDoorVisited,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import type { ProductType } from '@/core/products/productTypes';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import {
  clearCreditScoreOnboardingApplication,
  selectCreditScoreOnboardingApplicationId,
} from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { useDetermineCoreKYCState } from '@/domain/onboarding/nextScreen/coreKyc';
import { selectDetermineStateData } from '@/domain/onboarding/nextScreen/determineState';
import type { DetermineStateData } from '@/domain/onboarding/nextScreen/determineStateData';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useUpdateApplicationProductType } from '@/domain/onboarding/useUpdateApplicationProductType';
import { useStartApplicationFor } from '../start/useStartApplication';
import {
  useHandleCreditScoreProductIntent,
  useHandleTamloProductIntent,
} from './productIntentHandlers';
import { productSelectionHandler } from './productSelectionHandler';

const FRONT_DOOR = 'OnboardingFrontDoorScreen';

/** Gives the way on from the front door, with the data that the store has at that moment. */
export function useNextStepFromFrontDoor() {
  const navigation = useNavigation();
  const getData = useLazySelector(selectDetermineStateData);
  const { getNextCoreKYCRoute } = useDetermineCoreKYCState({ currPage: FRONT_DOOR });
  return (latest: DetermineStateData) =>
    openOnboardingRoute(
      navigation,
      getNextCoreKYCRoute({
        ...getData(),
        ...latest,
        onboardingFrontDoorState: { visited: true },
      }),
    );
}

/** Starts the application for the chosen product, or makes the one that was begun one for it. */
export function useSelectProduct() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const getApplication = useLazySelector(selectApplication);
  const getCreditScoreApplicationId = useLazySelector(selectCreditScoreOnboardingApplicationId);
  const startApplicationFor = useStartApplicationFor();
  const changeProductType = useUpdateApplicationProductType({ pollingMaxIteration: 20 });
  const openNextStep = useNextStepFromFrontDoor();
  const handleTamloWalletSelection = useHandleTamloProductIntent();
  const handleCreditScoreSelected = useHandleCreditScoreProductIntent();

  const goOnWithApplication = async (product_type: ProductType) => {
    const held = getApplication();
    const person_id = held?.people[0]?.person_id;
    if (!held || !person_id) return startAnew(product_type);
    const { application_id } = held;
    const isForProduct = held.product_type === product_type;
    openNextStep({
      application: isForProduct
        ? held
        : await changeProductType({ product_type, application_id, person_id }),
    });
  };
  const startAnew = async (productType: ProductType) =>
    openNextStep(await startApplicationFor(productType));

  return useStepTask(async (productType: ProductType) => {
    // Whoever meant to activate a card from the store at first has chosen anew.
    dispatch(clearPartner());
    if (getCreditScoreApplicationId()) {
      // What was asked for the credit score may not be the way now.
      dispatch(forgetPagesAhead());
      dispatch(clearCreditScoreOnboardingApplication());
      dispatch(updateProductIntent(productType));
    }
    const select = productSelectionHandler({
      applicationId: getApplication()?.application_id,
      utms: getUtms(),
      dispatch,
      track,
      handleTamloWalletSelection,
      handleCreditScoreSelected,
      handleProductSelectionForExistingApplication: goOnWithApplication,
      handleProductSelectionForNewApplication: startAnew,
    });
    try {
      await select({ productType });
    } catch (error) {
      // Nothing was chosen then, and the customer may want something else.
      dispatch(updateOnboardingFrontDoorVisited(false));
      throw error;
    } finally {
      dispatch(updateOnboardingFrontDoorGettingKYCRoute(false));
    }
  });
}
