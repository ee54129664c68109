/*
 * Takes the code that was sent to the customer's phone and signs them up with it. The number comes
 * from the store, not from the route, which brings the time at which the code was sent.
 * `useFormSubmitOTP` supplies the rest of what the code form needs, and the form is handed to the
 * page.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneCodePage } from '@/components/codeEntry/PhoneCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { ValPropBanner } from '@/components/onboarding/valueProposition';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useAppSelector } from '@/core/store/hooks';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { useFormSubmitOTP } from '@/domain/onboarding/signUp/useFormSubmitOTP';
import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<OnboardingRoutes, 'CompletePhonePasswordlessOnboardingScreen'>;

export function CompletePhonePasswordlessOnboardingScreen({ route }: Props) {
  const phoneNumber = useAppSelector(selectLoginPhoneNumber);
  // The sign-up names the user by the number in the API's format, while the page gets the number
  // as the store holds it.
  const signUp = useFormSubmitOTP({
    realm: AUTH0_SMS_REALM,
    username: formatPhoneNumberForApi(phoneNumber),
  });
  return (
    <PhoneCodePage
      form={useCodeForm({ loginType: AUTH0_SMS_REALM, ...signUp })}
      phoneNumber={phoneNumber}
      codeSentAt={route.params.codeSentAt}
      header={<ValPropBanner />}
      backgroundColor="backgroundSecondary"
    />
  );
}
