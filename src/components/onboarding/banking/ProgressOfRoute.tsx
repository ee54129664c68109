import { useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { selectOnboardBankingProgressStep } from '@/core/onboarding/onboardingSelectors';
import { updateOnboardBankingProgressStep } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ProgressHeaderTitle } from './headerTitles';

interface Props {
  /** At which step each route stands; counted from 0. */
  steps: Partial<Record<string, number>>;
  totalSteps: number;
  testID: string;
}

/** In milliseconds. The bars move once the next page has come to rest. */
const TIMEOUT_DURATION = 250;

/** The title over a flow whose progress follows from the page that is open. */
export function ProgressOfRoute({ steps, ...progress }: Props) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectOnboardBankingProgressStep);
  const route = useNavigationState(({ routes, index }) => routes[index]?.name ?? '');
  const step = steps[route];

  useEffect(() => {
    if (stored === step) return;
    const timer = setTimeout(
      () => dispatch(updateOnboardBankingProgressStep(step)),
      TIMEOUT_DURATION,
    );
    return () => clearTimeout(timer);
  }, [stored, step, dispatch]);

  return <ProgressHeaderTitle {...progress} currentStep={stored ?? step ?? 0} />;
}
