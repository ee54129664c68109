import { ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { useAskBeforeLeaving } from '@/components/onboarding/useAskBeforeLeaving';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplicationStatus,
  selectIsWelcomeScreenEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { SIGN_IN_STEP, screens } from './screens';
import { useExitOnboardBanking } from './stack/useExitOnboardBanking';

/** Opening a checking account, for someone who isn't signed in. */
export function OnboardBankingStack() {
  const leave = useExitOnboardBanking();
  const askBeforeLeaving = useAskBeforeLeaving();
  const getStatus = useLazySelector(selectApplicationStatus);
  const hasProvenNumber = useAppSelector(selectIsWelcomeScreenEntryPoint);
  return (
    <AuthForOnboardingProvider>
      <ApplicationStack
        pages={screens}
        name={checkingName({
          skippedSteps: hasProvenNumber ? [SIGN_IN_STEP] : [],
          testID: 'banking-onboarding-progress-bar',
        })}
        headers={{ offer: { backgroundColor: 'backgroundPrimary' } }}
        leave={leave}
        ask={(_, { keepsNothing }) =>
          askBeforeLeaving({
            product: 'Cash',
            isKept: !keepsNothing,
            isExpired: getStatus() === ApplicationStatus.Expired,
            isSignedIn: false,
            leave,
            analytics: {
              leave: ['OnboardBankingExitConfirmButton'],
              stay: ['OnboardBankingExitCancelButton'],
            },
          })
        }
        closeEvent={() => 'OnboardBankingExitButton'}
      />
    </AuthForOnboardingProvider>
  );
}
