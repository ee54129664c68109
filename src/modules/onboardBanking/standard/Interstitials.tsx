import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { BankingWelcomePage } from '@/components/onboarding/banking/BankingWelcomePage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardBankingRoutes } from '../routes';
import { TEST_IDS } from './testIds';
import './strings';

const useOnboardBanking = () => useNavigation<NavigationProp<OnboardBankingRoutes>>();

export function OnboardBankingWelcomeInterstitialScreen() {
  const { navigate } = useOnboardBanking();
  return (
    <BankingWelcomePage
      analyticsKey="OnboardBankingWelcomeNextButton"
      onContinue={() => navigate('OnboardBankingName')}
      testID={TEST_IDS.WELCOME_INTERSTITIAL}
    />
  );
}

/** Tells whoever a friend brought along that it counts. */
export function OnboardBankingReferAFriendSuccessScreen() {
  const { navigate } = useOnboardBanking();
  return (
    <LowContentInterstitialTemplate
      iconName="GenericRewardsBadge"
      title={templateTs1('onboardBankingReferredTitle')}
      subtitle={templateTs1('onboardBankingReferredSubtitle')}
      primaryAnalyticsKey="OnboardBankingReferAFriendSuccessButton"
      onContinue={() => navigate('OnboardBankingSetPasscode')}
      testID="onboard-banking-refer-a-friend-success"
    />
  );
}
