import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { BankingContactInfoStep } from '@/components/onboarding/banking/BankingContactInfoStep';
import type { GrovaneShopperRoutes } from '../routes';

/** The addresses are taken as they are entered. The next page sends them. */
export function GrovaneShopperContactInfo() {
  const { navigate } = useNavigation<NavigationProp<GrovaneShopperRoutes>>();
  return (
    <BankingContactInfoStep
      analyticsKey="OnboardBankingContactInfoSubmitButton"
      onSubmit={(contact) => navigate('GrovaneShopperIdentityInterstitial', contact)}
      testID="grovane-shopper-contact-info"
    />
  );
}
