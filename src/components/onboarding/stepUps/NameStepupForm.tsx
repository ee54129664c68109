import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import {
  FirstNameControllerTextInput,
  LastNameControllerTextInput,
} from '@/core/forms/inputs/NameControllerTextInput';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type StepupFormProps, StepupPage } from './StepupPage';

/** Asks for both names once more. */
export function NameStepupForm(props: StepupFormProps<{ firstName: string; lastName: string }>) {
  const { initialFormState, onSubmit, ...page } = props;
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(nameSchema),
    defaultValues: initialFormState,
  });
  const { isDirty, isValid, isSubmitting } = formState;
  const isBusy = page.isLoading || isSubmitting;
  const clear = (name: 'firstName' | 'lastName') => () =>
    setValue(name, '', { shouldDirty: true, shouldValidate: true });
  return (
    <StepupPage
      {...page}
      title={templateTs1('onboardingNameStepupTitle')}
      subtitle={templateTs1('onboardingStepupReason')}
      buttonAnalytics={['NameStepupSubmitButton']}
      isReady={isValid && isDirty}
      isLoading={isBusy}
      onSubmit={() => void handleSubmit(onSubmit)()}
    >
      <Box gap="s">
        <FirstNameControllerTextInput
          control={control}
          name="firstName"
          label={templateTs1('onboardingNameStepupFirstNameLabel')}
          editable={!isBusy}
          onClearPress={clear('firstName')}
          autoFocusWithDelay
          testID={`${page.testID}-first-name-input`}
        />
        <LastNameControllerTextInput
          control={control}
          name="lastName"
          label={templateTs1('onboardingNameStepupLastNameLabel')}
          editable={!isBusy}
          onClearPress={clear('lastName')}
          testID={`${page.testID}-last-name-input`}
        />
      </Box>
    </StepupPage>
  );
}
