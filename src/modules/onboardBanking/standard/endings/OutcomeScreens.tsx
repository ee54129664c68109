import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import {
  BankingDeniedPage,
  BankingErrorPage,
  BankingIdentityInterstitial,
  BankingManualReviewPage,
} from '@/components/onboarding/banking/outcomePages';
import { BankingDealBanner } from '@/components/onboarding/valueProposition';
import type { OnboardBankingRoutes } from '../../routes';
import { useExitOnboardBanking } from '../stack/useExitOnboardBanking';
import { TEST_IDS } from '../testIds';

export function OnboardBankingIdentityInterstitialScreen() {
  const { navigate } = useNavigation<NavigationProp<OnboardBankingRoutes>>();
  return (
    <BankingIdentityInterstitial
      header={
        <Box marginHorizontal="m">
          <BankingDealBanner testID={TEST_IDS.IDENTITY_INTERSTITIAL} />
        </Box>
      }
      onContinue={() => navigate('OnboardBankingIdentity')}
      testID={TEST_IDS.IDENTITY_INTERSTITIAL}
    />
  );
}

export function OnboardBankingApplicationDeniedScreen() {
  return (
    <BankingDeniedPage
      analyticsKey="OnboardBankingApplicationDeniedButton"
      onDone={useExitOnboardBanking()}
      testID={TEST_IDS.APPLICATION_DENIED}
    />
  );
}

export function OnboardBankingManualReviewScreen() {
  return (
    <BankingManualReviewPage
      iconName="AccountSupport"
      onDone={useExitOnboardBanking()}
      testID={TEST_IDS.MANUAL_REVIEW}
    />
  );
}

export const OnboardBankingApplicationErrorScreen = () => (
  <BankingErrorPage
    analyticsKey="OnboardBankingApplicationErrorDoneButton"
    onDone={useExitOnboardBanking()}
    testID={TEST_IDS.APPLICATION_ERROR}
  />
);
