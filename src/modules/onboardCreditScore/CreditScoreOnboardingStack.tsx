/*
 * Wires the credit score onboarding into the shared application stack: its screens, header,
 * progress bar and ways out. The auth provider wraps the whole stack, so the screens render inside
 * it. Where the applicant came from, read from the store, decides both the title and which steps
 * the progress bar leaves out.
 */
import { ApplicationStack } from '@/components/onboarding/ApplicationStack';
import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { selectIsWelcomeScreenEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsCrewlineCreditScoreOnboarding } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { STEPS, screens } from './screens';
import './strings';

/** Getting a credit score, for someone who isn't signed in. */
export function CreditScoreOnboardingStack() {
  // The first leaves at once, the second asks beforehand. The question's subheader depends on
  // keepsNothing, which the stack passes in.
  const { exitOnboarding, showOnboardingExitSpeedbump } = useExitOnboarding();
  const isCrewline = useAppSelector(selectIsCrewlineCreditScoreOnboarding);
  return (
    <AuthForOnboardingProvider>
      <ApplicationStack
        pages={screens}
        name={{
          text: templateTs1(isCrewline ? 'tamloCreditScore' : 'creditScore'),
          testID: 'credit-score-onboarding-header-title',
          bars: {
            skippedSteps: useSkippedSteps(isCrewline),
            product: 'CreditScore',
            testID: 'credit-score-onboarding-progress-bar',
          },
        }}
        headers={{
          offer: { backgroundColor: 'backgroundPrimary' },
          about: { backgroundColor: 'backgroundPrimary', hasNoClose: true },
        }}
        leave={() => exitOnboarding()}
        ask={(_, { keepsNothing }) =>
          showOnboardingExitSpeedbump({
            product: 'CreditScore',
            subheader: templateTs1(
              keepsNothing
                ? 'onboardingExitSpeedbumpPreAuthSubheader'
                : 'onboardingExitSpeedbumpSubheader',
            ),
          })
        }
        closeEvent={() => 'CreditScoreOnboardingExitButton'}
      />
    </AuthForOnboardingProvider>
  );
}

/** The workplace product tells its people's names; others have proven their number on the welcome page. */
function useSkippedSteps(isCrewline: boolean) {
  // Read before the early return, since hooks must run in the same order on each render.
  const hasProvenNumber = useAppSelector(selectIsWelcomeScreenEntryPoint);
  // This case wins over a proven number: with both true only the name is skipped, and the phone
  // step still counts. With neither, the list is empty and no step is skipped.
  if (isCrewline) return [STEPS.name];
  return hasProvenNumber ? [STEPS.phone] : [];
}
