import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { VerifyTaxIdPage } from '@/components/codeEntry/taxId/VerifyTaxIdPage';
import { updatePostOnboardingProductIntent } from '@/core/onboarding/onboardingSlice';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthForOnboardingContext } from './AuthForOnboardingProvider';
import './strings';

/** In the look of the product that the customer came for. */
function useProductLook() {
  const { getAuthForOnboardingProductType } = useAuthForOnboardingContext();
  return UI_PRODUCT_TYPE_MAP[getAuthForOnboardingProductType() ?? PRODUCT_TYPES.VANTU_BANKING];
}

/** What the customer came for is offered to them once they are in the app. */
function useRememberProduct() {
  const { getAuthForOnboardingProductType } = useAuthForOnboardingContext();
  const dispatch = useAppDispatch();
  return () => {
    const productType = getAuthForOnboardingProductType();
    if (productType) dispatch(updatePostOnboardingProductIntent(productType));
  };
}

export function OnboardingExistingAuthProfileWithPasscode() {
  const { getOnboardingCallbacks } = useAuthForOnboardingContext();
  const { onExistingUserEnteredPasscode } = getOnboardingCallbacks();
  const rememberProduct = useRememberProduct();
  return (
    <PasscodeLoginPage
      title={templateTs1('onboardExistingAuthProfilePasscodeTitle')}
      subtitle={templateTs1('onboardExistingAuthProfilePasscodeSubtitle')}
      onSignedIn={async () => {
        rememberProduct();
        await onExistingUserEnteredPasscode();
      }}
      product={useProductLook()}
      backgroundColor="backgroundSecondary"
      testID="existing-account-with-passcode-screen"
    />
  );
}

export function OnboardingExistingAuthProfileNoPasscode() {
  const { getOnboardingCallbacks } = useAuthForOnboardingContext();
  const { onExistingUserEnteredNonPasscodeSecondFactor } = getOnboardingCallbacks();
  const rememberProduct = useRememberProduct();
  return (
    <VerifyTaxIdPage
      title={templateTs1('onboardExistingAuthProfileVerifySSNTitle')}
      subtitle={templateTs1('onboardExistingAuthProfileVerifySSNSubtitle')}
      onSignedIn={async (session) => {
        rememberProduct();
        await onExistingUserEnteredNonPasscodeSecondFactor(session);
      }}
      buttonAnalytics={['OnboardExistingAccountNoPasscodeSubmitButton']}
      product={useProductLook()}
      backgroundColor="backgroundSecondary"
      testID="existing-account-passcode-screen"
      titleTestID="existing-account-taxid-title"
      inputTestID="tax-id-input"
      buttonTestID="onboarding-existing-account-submit-taxid-button"
    />
  );
}
