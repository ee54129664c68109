import { type NavigationProp, useNavigation } from '@react-navigation/native';
import {
  BankingDeniedPage,
  BankingErrorPage,
  BankingIdentityInterstitial,
  BankingManualReviewPage,
} from '@/components/onboarding/banking/outcomePages';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { useInAppExitOnboarding } from '../stack/useInAppExitOnboarding';
import { TEST_IDS } from '../testIds';

export function InAppOnboardBankingIdentityInterstitialScreen() {
  const { navigate } = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  return (
    <BankingIdentityInterstitial
      analyticsKey="InAppOnboardBankingIdentityInterstitialNextButton"
      onContinue={() => navigate('InAppOnboardBankingIdentity')}
      testID={TEST_IDS.IDENTITY_INTERSTITIAL}
    />
  );
}

export function InAppOnboardBankingApplicationDeniedScreen() {
  return (
    <BankingDeniedPage
      analyticsKey="InAppOnboardBankingApplicationDeniedButton"
      onDone={useInAppExitOnboarding()}
      testID={TEST_IDS.APPLICATION_DENIED}
    />
  );
}

export function InAppOnboardBankingManualReviewScreen() {
  return (
    <BankingManualReviewPage onDone={useInAppExitOnboarding()} testID={TEST_IDS.MANUAL_REVIEW} />
  );
}

export const InAppOnboardBankingApplicationErrorScreen = () => (
  <BankingErrorPage
    analyticsKey="InAppOnboardBankingApplicationErrorDoneButton"
    onDone={useInAppExitOnboarding()}
    testID={`${TEST_IDS.APPLICATION_ERROR}-screen`}
  />
);
