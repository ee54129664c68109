import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import { AgreementToTerms } from '@/components/onboarding/auth/AgreementToTerms';
import { useLoader } from '@/core/loader/useLoader';
import { CheckoutAlert } from '../../checkout/CheckoutAlert';
import { useCheckoutVisit } from '../../checkout/landing/useCheckoutVisit';

/** The checkout's first version, which begins with the phone number. */
export function WalletOnboardingStartPhonePasswordlessScreen() {
  const { phoneNumber, goOn, isBusy, hasFailed } = useCheckoutVisit();
  useLoader({ isLoading: isBusy, variant: 'translucent' });
  return (
    <>
      <PhoneNumberPage
        phoneNumber={phoneNumber}
        onSubmit={async (number) => goOn(number)}
        buttonAnalytics={['WalletOnboardingStartPasswordlessButton']}
        product="Wallet"
        testID="wallet-start-phone"
      >
        <AgreementToTerms product="Wallet" />
      </PhoneNumberPage>
      <CheckoutAlert isVisible={hasFailed} />
    </>
  );
}
