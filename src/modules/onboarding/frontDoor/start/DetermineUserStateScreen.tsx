import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDetermineUserState } from './useDetermineUserState';
import '../strings';

/** Finds out where someone who has just signed in goes on. */
export const DetermineUserStateScreen = () => (
  <WaitingStep
    task={useDetermineUserState()}
    failedTitle={templateTs1('onboardingStartUserFailedTitle')}
    testID="onboarding-determine-user-state"
  />
);
