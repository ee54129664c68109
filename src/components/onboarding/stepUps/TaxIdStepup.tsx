import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { SsnOrItinControllerTextInput } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { type StepupFormProps, StepupPage } from './StepupPage';

interface Props extends StepupFormProps<{ ssnOrItin: string }> {
  title: string;
  subtitle?: string;
  label: string;
  helperText?: string;
  buttonAnalytics: AnalyticsPair;
}

/** A page with a field for a whole tax id. */
export function TaxIdStepup(props: Props) {
  const { initialFormState, onSubmit, label, helperText, ...page } = props;
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onChange',
    resolver: valibotResolver(ssnSchema),
    defaultValues: initialFormState,
  });
  const { errors, isDirty, isValid, isSubmitting } = formState;
  const isBusy = page.isBusy || isSubmitting;
  const runOneAtATime = useOneAtATime();
  const submit = () => runOneAtATime(handleSubmit(onSubmit));
  const errorText = errors.ssnOrItin?.message;
  return (
    <StepupPage {...page} isReady={isValid && isDirty} isBusy={isBusy} onSubmit={submit}>
      <SsnOrItinControllerTextInput
        control={control}
        name="ssnOrItin"
        label={label}
        isError={errorText !== undefined}
        tooltip={errorText ?? helperText}
        editable={!isBusy}
        onClearPress={() => setValue('ssnOrItin', '', { shouldDirty: true, shouldValidate: true })}
        autoFocusWithDelay
        returnKeyType="done"
        onEnterKeyPress={submit}
        testID={`${page.testID}-ssn-or-itin-input`}
      />
    </StepupPage>
  );
}
