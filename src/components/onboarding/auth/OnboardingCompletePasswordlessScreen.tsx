import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { DifferentNumberButton } from '@/components/codeEntry/DifferentNumberButton';
import { PhoneCodePage } from '@/components/codeEntry/PhoneCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProductColorsByProductIntent } from '@/domain/onboarding/onboardingProducts';
import { useCompletePasswordless } from '@/domain/onboarding/signUp/useCompletePasswordless';
import { ProductDealBanner } from '../valueProposition';
import { useAuthForOnboardingContext } from './AuthForOnboardingProvider';
import type { AuthForOnboardingRoutes } from './routes';
import { useDefaultOnboardingOTPSessionHandler } from './useDefaultOnboardingOTPSessionHandler';
import './strings';

type Props = NativeStackScreenProps<AuthForOnboardingRoutes, 'OnboardingCompletePasswordless'>;

export function OnboardingCompletePasswordlessScreen({ route, navigation }: Props) {
  const { phoneNumber, productType } = route.params;
  // It opens as soon as a code was sent.
  const [codeSentAt, setCodeSentAt] = useState(Date.now);
  const { getOnboardingCallbacks, logger } = useAuthForOnboardingContext();
  const { onUnrecoverableError } = getOnboardingCallbacks();
  const completePasswordless = useCompletePasswordless('onboarding');
  const { productColor, buttonColor } = useGetProductColorsByProductIntent(productType);
  const toast = useToast();
  const resetNavigation = useResetNavigation();
  // A partner may know an old number. Where the customer can't change it, no page for it lies below this one.
  const numberPage =
    productType === PRODUCT_TYPES.TAMLO &&
    navigation.getState().routes.find(({ name }) => name === 'OnboardingStartPasswordless');
  const handleSession = useDefaultOnboardingOTPSessionHandler({
    productType,
    phoneNumber,
    logger,
    navigation,
    onAccountRedemptionFlow: () => {
      setCodeSentAt(Date.now());
      toast.show({ header: templateTs1('onboardingAccountRedeemedToast') });
    },
  });
  const form = useCodeForm({
    loginType: AUTH0_SMS_REALM,
    redeem: (otp) => completePasswordless({ username: formatPhoneNumberForApi(phoneNumber), otp }),
    goOn: handleSession,
    onGoOnFailed: onUnrecoverableError,
  });
  return (
    <PhoneCodePage
      form={form}
      phoneNumber={phoneNumber}
      codeSentAt={codeSentAt}
      product={productColor}
      backgroundColor="backgroundSecondary"
      header={
        productType && (
          <ProductDealBanner productType={productType} testID="onboarding-complete-passwordless" />
        )
      }
      footer={
        numberPage && (
          <DifferentNumberButton
            onPress={() => {
              // Opened anew, it has them type at once.
              const params = { ...numberPage.params, prefilledPhoneNumber: phoneNumber };
              resetNavigation({
                keepHistoryBefore: numberPage.name,
                newRoutes: [{ name: numberPage.name, params }],
              });
            }}
            color={buttonColor}
            testID="onboarding-complete-passwordless"
          />
        )
      }
    />
  );
}
