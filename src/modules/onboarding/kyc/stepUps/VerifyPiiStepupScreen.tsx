/*
 * Picks one of three forms by the stepUpType route parameter and gives them the same handler, busy
 * flag and button text. What is entered goes to usePiiStepup, which sends it, submits the
 * application again and waits for a status that ends the wait.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { DobStepupForm } from '@/components/onboarding/stepUps/DobStepupForm';
import { NameStepupForm } from '@/components/onboarding/stepUps/NameStepupForm';
import { TinStepupForm } from '@/components/onboarding/stepUps/TinStepupForm';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import { usePiiStepup } from './usePiiStepup';

type Props = NativeStackScreenProps<OnboardingRoutes, 'VerifyPiiStepupScreen'>;

/** Asks once more for a detail that couldn't be confirmed. */
export function VerifyPiiStepupScreen({ route }: Props) {
  // All three forms answer the same status, so the hook isn't told which detail was asked for.
  const { handleSubmit, isBusy, round } = usePiiStepup(ApplicationStatus.VerifyPiiRequired);
  // The key is missing from these shared props on purpose: React wants it passed directly and
  // warns when it comes in through a spread.
  const form = {
    buttonText: templateTs1('continue'),
    isBusy,
    onSubmit: handleSubmit,
    testID: 'verify-pii-stepup',
  };
  // Each time it is asked the fields begin empty.
  switch (route.params.stepUpType) {
    // The round goes up when a wait is over, and the changed key makes React mount a new form.
    // Without it the same instance would stay, along with its state.
    case 'name':
      return (
        <NameStepupForm key={round} {...form} initialFormState={{ firstName: '', lastName: '' }} />
      );
    case 'dob':
      return <DobStepupForm key={round} {...form} initialFormState={{ dateOfBirth: '' }} />;
    case 'tin':
      return <TinStepupForm key={round} {...form} initialFormState={{ ssnOrItin: '' }} />;
  }
}
