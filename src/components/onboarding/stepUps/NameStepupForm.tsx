import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NameFields, type Names } from '../NameFields';
import { type StepupFormProps, StepupPage } from './StepupPage';

/** Asks for both names once more. */
export function NameStepupForm(props: StepupFormProps<Names>) {
  const { initialFormState, onSubmit, event = 'NameStepupSubmitButton', ...page } = props;
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(nameSchema),
    defaultValues: initialFormState,
  });
  const { isDirty, isValid, isSubmitting } = form.formState;
  const isBusy = page.isBusy || isSubmitting;
  const runOneAtATime = useOneAtATime();
  const submit = () => runOneAtATime(form.handleSubmit(onSubmit));
  return (
    <StepupPage
      {...page}
      title={templateTs1('onboardingNameStepupTitle')}
      subtitle={templateTs1('onboardingStepupReason')}
      buttonAnalytics={[event]}
      isReady={isValid && isDirty}
      isBusy={isBusy}
      onSubmit={submit}
    >
      <NameFields form={form} editable={!isBusy} onSubmit={submit} testID={page.testID} />
    </StepupPage>
  );
}
