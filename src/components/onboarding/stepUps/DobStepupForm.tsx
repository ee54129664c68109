/*
 * Runs a one-field form inside StepupPage. The resolver checks the date against defaultDobSchema,
 * the form state decides when the button is ready, and both the button and the Enter key go
 * through one guarded submit that hands valid answers to onSubmit.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type StepupFormProps, StepupPage } from './StepupPage';

/** Asks for the date of birth once more. */
export function DobStepupForm(props: StepupFormProps<{ dateOfBirth: string }>) {
  const { initialFormState, onSubmit, event = 'DOBStepupSubmitButton', ...page } = props;
  const { control, formState, handleSubmit, setValue } = useForm({
    // The button waits for a date that exists, so what is wrong must be said before it is pressed.
    mode: 'onTouched',
    resolver: valibotResolver(defaultDobSchema),
    defaultValues: initialFormState,
  });
  // The button needs isDirty as well as isValid, so a date that was filled in from the start can't
  // be sent back unchanged.
  const { isDirty, isValid, isSubmitting } = formState;
  // Busy either because the caller says so or because onSubmit is still pending; both lock the
  // field too.
  const isBusy = page.isBusy || isSubmitting;
  const runOneAtATime = useOneAtATime();
  // The Enter key gets here without the button's isReady, but handleSubmit still validates before
  // it calls onSubmit.
  const submit = () => runOneAtATime(handleSubmit(onSubmit));
  return (
    <StepupPage
      {...page}
      title={templateTs1('onboardingDobStepupTitle')}
      subtitle={templateTs1('onboardingStepupReason')}
      buttonAnalytics={[event]}
      isReady={isValid && isDirty}
      isBusy={isBusy}
      onSubmit={submit}
    >
      <DateOfBirthControllerTextInput
        control={control}
        name="dateOfBirth"
        label={templateTs1('onboardingDobStepupLabel')}
        tooltip={templateTs1('onboardingDobStepupHelperText')}
        editable={!isBusy}
        onClearPress={() =>
          setValue('dateOfBirth', '', { shouldDirty: true, shouldValidate: true })
        }
        autoFocusWithDelay
        returnKeyType="done"
        onEnterKeyPress={submit}
        testID={`${page.testID}-date-of-birth-input`}
      />
    </StepupPage>
  );
}
