import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import '@/domain/creditCard/sharedConstants';
import { useStartApplication } from '../useStartApplication';
import { OnboardingInterstitialTemplate } from './OnboardingInterstitialTemplate';

/** Introduces the card to customers who hold another product. */
export function CreditCardInAppOnboardingInterstitialScreen() {
  const constants = useGetConstantsQuery();
  const profile = useGetProfileUserQuery();
  useLoader({ isLoading: constants.isLoading || profile.isLoading, variant: 'opaque' });
  return (
    <OnboardingInterstitialTemplate
      constants={constants.data?.credit_card}
      onContinue={useStartApplication()}
      testID="credit-card-in-app"
    />
  );
}
