/*
 * Asks for the full SSN or ITIN when the application has the FullSsnRequested status. The form
 * takes the input, and usePiiStepup sends it, submits the application again and waits for the
 * outcome. The hook's round is the form's key, so each new round mounts an empty form.
 */
import { FullSsnStepupForm } from '@/components/onboarding/stepUps/TinStepupForm';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePiiStepup } from './usePiiStepup';
import '../strings';

export function FullSsnStepupScreen() {
  // Names the request that this screen answers, so that the wait afterwards doesn't take its
  // lingering status for a new request.
  const { handleSubmit, isBusy, round } = usePiiStepup(ApplicationStatus.FullSsnRequested);
  return (
    <FullSsnStepupForm
      key={round}
      headerText={templateTs1('onboardingFullSsnStepupHeader')}
      subheaderText={templateTs1('onboardingFullSsnStepupSubheader')}
      ssnOrItinPlaceholderText={templateTs1('ssnOrItinPlaceholderText')}
      ssnOrItinHelperText={templateTs1('onboardingSsnOrItinHelperText')}
      buttonText={templateTs1('continue')}
      initialFormState={{ ssnOrItin: '' }}
      isBusy={isBusy}
      onSubmit={handleSubmit}
      testID="full-ssn-stepup"
    />
  );
}
