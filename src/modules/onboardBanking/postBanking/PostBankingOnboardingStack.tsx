import type { ComponentType } from 'react';
import { ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { ATTPromptScreen, DirectDepositInterstitialCrossSellScreen } from './screens';
import { useNavigatePostBankingOnboarding } from './useNavigatePostBankingOnboarding';

/** What a new customer is shown between opening the account and the app. */
export function PostBankingOnboardingStack({ MoveMoney }: { MoveMoney: ComponentType }) {
  // Nothing lies below the page, so it is closed by going on.
  const goOn = useNavigatePostBankingOnboarding('DirectDepositInterstitialCrossSell');
  return (
    <ApplicationStack
      pages={{
        DirectDepositInterstitialCrossSell: {
          component: DirectDepositInterstitialCrossSellScreen,
          header: 'offer',
        },
        ATTPromptScreen: {
          component: ATTPromptScreen,
          header: 'question',
          hasNoTitle: true,
          noWayBack: 'always',
        },
        MoveMoney: {
          component: MoveMoney,
          header: 'own',
          options: { animation: 'slide_from_bottom' },
        },
      }}
      name={checkingName()}
      backgroundColor="backgroundPrimary"
      leave={goOn}
      ask={goOn}
      headers={{ question: { hasNoClose: true } }}
      closeEvent={(page) => `${page}X`}
    />
  );
}
