import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { OnboardingPage } from './OnboardingPage';

type Form = { email: string };

interface Props {
  headerText: string;
  subheaderText?: string;
  emailInputPlaceholderText: string;
  emailInputHelperText?: string;
  buttonText: string;
  /** May come later, but doesn't replace what was typed. */
  initialFormState?: Form;
  /** Stands under the field from the start. */
  initialErrorMessage?: string;
  /** Lets the address go on as it was given. */
  allowInitialValue?: boolean;
  product?: ProductName;
  isLoading?: boolean;
  /** How far the application has come. */
  withProgressBar?: boolean;
  /** What the application is for. */
  withBanner?: boolean;
  loggerNamespace: string;
  analytics: AnalyticsPair;
  onSubmit: (form: Form) => unknown;
  testID?: string;
}

/** Asks for the customer's e-mail address, and looks out for typos in it. */
export function EmailForm(props: Props) {
  const { product = 'Brand', allowInitialValue = false } = props;
  const { testID = 'email-form' } = props;
  const { control, formState, handleSubmit, setValue, clearErrors } = useEmailForm(props);
  const { email: error } = formState.errors;
  const submit = handleSubmit((form) => props.onSubmit(form));
  return (
    <OnboardingPage
      title={props.headerText}
      subtitle={props.subheaderText}
      withProgressBar={props.withProgressBar ?? false}
      withBanner={props.withBanner ?? false}
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!formState.isDirty && !allowInitialValue}
          loading={props.isLoading || formState.isSubmitting}
          analytics={props.analytics}
          onPress={() => void submit()}
          testID={`${testID}-button`}
        >
          {props.buttonText}
        </Button>
      }
      testID={testID}
    >
      <EmailControllerTextInput
        control={control}
        name="email"
        label={props.emailInputPlaceholderText}
        loggerNamespace={props.loggerNamespace}
        product={product}
        autoFocusWithDelay
        isError={error !== undefined}
        tooltip={error?.message || props.emailInputHelperText}
        onChangeText={() => clearErrors('email')}
        onClearPress={() => setValue('email', '', { shouldDirty: true })}
        onEnterKeyPress={() => void submit()}
        testID={`${testID}-input`}
      />
    </OnboardingPage>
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
