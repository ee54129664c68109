import { selectOnboardBankingProgressStep } from '@/core/onboarding/onboardingSelectors';
import { updateOnboardBankingProgressStep } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useStepOfRoute } from '../useStepOfRoute';
import { ProgressHeaderTitle } from './headerTitles';

interface Props {
  /** At which step each route stands; counted from 0. */
  steps: Partial<Record<string, number>>;
  totalSteps: number;
  testID: string;
}

/** The title over a flow whose progress follows from the page that is open. */
export function ProgressOfRoute({ steps, ...progress }: Props) {
  const dispatch = useAppDispatch();
  const currentStep = useStepOfRoute({
    steps,
    stored: useAppSelector(selectOnboardBankingProgressStep),
    store: (step) => dispatch(updateOnboardBankingProgressStep(step)),
  });
  return <ProgressHeaderTitle {...progress} currentStep={currentStep} />;
}
