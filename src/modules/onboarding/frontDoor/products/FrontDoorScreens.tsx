import { useRoute } from '@react-navigation/native';
import { useLoader } from '@/core/loader/useLoader';
import { clearPartner, updatePostOnboarding } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { OnboardingFrontDoorPresentation } from './OnboardingFrontDoorPresentation';
import { useActivateCard, useHandleRetailActivationSelection } from './retailActivation';
import { useProductSelectionV2 } from './useProductSelectionV2';
import { useSelectProduct } from './useSelectProduct';

/** The choice of a product for those who have signed up and told their name. */
export function OnboardingFrontDoorScreen() {
  const [selectProduct, isStarting] = useSelectProduct();
  useLoader({ isLoading: isStarting, variant: 'translucent' });
  return (
    <OnboardingFrontDoorPresentation
      onProductSelection={({ productType }) => selectProduct(productType)}
      onActivateFlowSelection={useActivateCard()}
    />
  );
}

/** The choice that comes before all else, where each product signs its customers up itself. */
export function OnboardingFrontDoorV2Screen() {
  const dispatch = useAppDispatch();
  const selectProduct = useProductSelectionV2();
  const { name: currentRouteName } = useRoute();
  return (
    <OnboardingFrontDoorPresentation
      onProductSelection={({ productType }) => {
        dispatch(clearPartner());
        dispatch(updatePostOnboarding({ channel: 'FRONT_DOOR' }));
        selectProduct({ productIntent: productType });
      }}
      onActivateFlowSelection={useHandleRetailActivationSelection({ currentRouteName })}
    />
  );
}
