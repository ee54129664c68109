import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { SsnOrItinControllerTextInput } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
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
    mode: 'onTouched',
    resolver: valibotResolver(ssnSchema),
    defaultValues: initialFormState,
  });
  const error = formState.errors.ssnOrItin;
  return (
    <StepupPage {...page} formState={formState} onSubmit={() => void handleSubmit(onSubmit)()}>
      <SsnOrItinControllerTextInput
        control={control}
        name="ssnOrItin"
        label={label}
        isError={error !== undefined}
        tooltip={error?.message ?? helperText}
        editable={!page.isLoading && !formState.isSubmitting}
        onClearPress={() => setValue('ssnOrItin', '', { shouldDirty: true, shouldValidate: true })}
        autoFocusWithDelay
        returnKeyType="done"
        testID={`${page.testID}-ssn-or-itin-input`}
      />
    </StepupPage>
  );
}
