import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useGetProductColorsByProductIntent } from '@/domain/onboarding/onboardingProducts';
import { useSendFirstCode } from '@/domain/onboarding/signUp/useSendFirstCode';
import { useSendWalletCode } from '@/domain/onboarding/wallet/useSendWalletCode';
import { ProductDealBanner } from '../valueProposition';
import { AgreementToTerms } from './AgreementToTerms';
import type { AuthForOnboardingRoutes } from './routes';

type Props = NativeStackScreenProps<AuthForOnboardingRoutes, 'OnboardingStartPasswordless'>;

export function OnboardingStartPasswordlessScreen({ route, navigation }: Props) {
  const { productType, prefilledPhoneNumber, showTOSAndPrivacyPolicies } = route.params;
  const { productColor } = useGetProductColorsByProductIntent(productType);
  const { sendToPhone } = useSendFirstCode();
  const sendWalletCode = useSendWalletCode();
  const send = productType === PRODUCT_TYPES.TAMLO ? sendWalletCode : sendToPhone;
  const { startTimeTracking } = useTimeTracker();
  return (
    <PhoneNumberPage
      phoneNumber={prefilledPhoneNumber}
      header={
        productType && (
          <ProductDealBanner productType={productType} testID="onboarding-start-passwordless" />
        )
      }
      onSubmit={async (phoneNumber) => {
        startTimeTracking('Submit', { eventContext: 'Onboarding' });
        if (!(await send(phoneNumber))) return;
        navigation.navigate('OnboardingCompletePasswordless', { phoneNumber, productType });
      }}
      buttonAnalytics={['OnboardingStartPasswordlessButton']}
      product={productColor}
      backgroundColor="backgroundSecondary"
      testID="onboarding-start-passwordless-page"
    >
      {showTOSAndPrivacyPolicies ? <AgreementToTerms product={productColor} /> : null}
    </PhoneNumberPage>
  );
}
