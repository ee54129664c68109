import { ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { useAskBeforeLeaving } from '@/components/onboarding/useAskBeforeLeaving';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationStatus } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { screens } from './screens';
import { useInAppExitOnboarding } from './stack/useInAppExitOnboarding';
import { TEST_IDS } from './testIds';

/** Opening a checking account, for a customer of another product. */
export function InAppOnboardBankingStack() {
  const leave = useInAppExitOnboarding();
  const askBeforeLeaving = useAskBeforeLeaving();
  const getStatus = useLazySelector(selectApplicationStatus);
  return (
    <ApplicationStack
      pages={screens}
      name={checkingName({ testID: 'banking-in-app-onboarding-progress-bar' })}
      headers={{ offer: { backgroundColor: 'backgroundPrimary' } }}
      leave={leave}
      ask={(_, { keepsNothing }) =>
        askBeforeLeaving({
          product: 'Cash',
          isKept: !keepsNothing,
          isExpired: getStatus() === ApplicationStatus.Expired,
          leave,
          analytics: {
            leave: ['InAppOnboardBankingExitButtonConfirm'],
            stay: ['InAppOnboardBankingExitButtonCancel'],
          },
          testID: TEST_IDS.EXIT_MODAL,
        })
      }
      closeEvent={() => 'InAppOnboardBankingExitButton'}
    />
  );
}
