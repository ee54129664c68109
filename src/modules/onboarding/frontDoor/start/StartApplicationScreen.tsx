import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStartApplication } from './useStartApplication';
import '../strings';

/** Starts an application for whoever needn't choose a product, or whose last one can't go on. */
export const StartApplicationScreen = () => (
  <WaitingStep
    task={useStartApplication()}
    failedTitle={templateTs1('onboardingStartApplicationFailedTitle')}
    testID="onboarding-start-application"
  />
);
