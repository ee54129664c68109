import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { FormPage, type FormPageOptions } from './FormPage';

type Form = { email: string };

interface Props extends FormPageOptions {
  headerText: string;
  subheaderText?: string;
  emailInputPlaceholderText: string;
  emailInputHelperText?: string;
  /** May come later, but doesn't replace what was typed. */
  initialFormState?: Form;
  /** Stands under the field from the start. */
  initialErrorMessage?: string;
  /** Lets the address go on as it was given. */
  allowInitialValue?: boolean;
  loggerNamespace: string;
  analytics: AnalyticsPair;
  onSubmit: (form: Form) => unknown;
  testID?: string;
}

/** Asks for the customer's e-mail address, and looks out for typos in it. */
export function EmailForm(props: Props) {
  const { testID = 'email-form' } = props;
  const { control, formState, handleSubmit, setValue, clearErrors } = useEmailForm(props);
  const { email: error } = formState.errors;
  const { run, isBusy } = useUninterrupted();
  const submit = () => run(handleSubmit((form) => props.onSubmit(form)));
  return (
    <FormPage
      title={props.headerText}
      subtitle={props.subheaderText}
      buttonText={props.buttonText}
      buttonAnalytics={props.analytics}
      buttonTestID={`${testID}-button`}
      product={props.product}
      isReady={formState.isDirty || props.allowInitialValue === true}
      isBusy={props.isBusy || isBusy}
      withProgressBar={props.withProgressBar}
      withBanner={props.withBanner}
      backgroundColor={props.backgroundColor}
      onSubmit={submit}
      testID={testID}
    >
      <EmailControllerTextInput
        control={control}
        name="email"
        label={props.emailInputPlaceholderText}
        loggerNamespace={props.loggerNamespace}
        product={props.product}
        autoFocusWithDelay
        isError={error !== undefined}
        tooltip={error?.message || props.emailInputHelperText}
        onChangeText={() => clearErrors('email')}
        onClearPress={() => setValue('email', '', { shouldDirty: true })}
        onEnterKeyPress={submit}
        testID={`${testID}-input`}
      />
    </FormPage>
  );
}

const NOT_GIVEN: Form = { email: '' };

function useEmailForm({
  initialFormState = NOT_GIVEN,
  initialErrorMessage: message,
}: Pick<Props, 'initialFormState' | 'initialErrorMessage'>) {
  const { topLevelDomains, ...known } = useEmailDomainNames();
  const errors = useMemo(
    () => (message ? { email: { type: 'manual', message } } : undefined),
    [message],
  );
  return useForm({
    resolver: valibotResolver(emailSchema({ allowedTLDs: topLevelDomains, ...known })),
    defaultValues: NOT_GIVEN,
    values: initialFormState,
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    errors,
  });
}
