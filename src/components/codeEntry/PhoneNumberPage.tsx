/*
 * Asks for a phone number in a form that may learn a known number only after it has opened. That
 * number flows in through the form's values, while whatever the customer has typed by then is
 * kept. Button and Enter both go through handleSubmit, which calls the caller's onSubmit only if
 * the schema accepts the number.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import { toPhoneNumber } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/forms/schemas/strings';
import './strings';

interface Props extends Pick<QuestionPageProps, 'header' | 'backgroundColor'> {
  /** Without it the field says itself what the number is for. */
  subtitle?: string;
  /** Already in the field, unless the customer has typed another before it was known. */
  phoneNumber?: string;
  /** Has a code sent to the number, as it was typed. */
  onSubmit: (phoneNumber: string) => Promise<unknown>;
  buttonAnalytics: AnalyticsPair;
  product?: ProductName;
  /** Small print above the button. */
  children?: ReactNode;
  testID: string;
}

/** Asks for the phone number with which the customer signs in or up. */
export function PhoneNumberPage(props: Props) {
  const {
    phoneNumber,
    onSubmit,
    product = 'Brand',
    testID,
    subtitle,
    header,
    backgroundColor,
    children,
    buttonAnalytics,
  } = props;
  // The form starts empty and takes over values when their content changes, for instance once a
  // stored number has loaded. That overwrites fields still at their default, but keepDirtyValues
  // spares one that the customer has edited.
  const { control, formState, handleSubmit, resetField } = useForm({
    resolver: valibotResolver(phoneNumberSchema),
    defaultValues: { phoneNumber: '' },
    values: { phoneNumber: toPhoneNumber(phoneNumber) },
    resetOptions: { keepDirtyValues: true },
  });
  // Only the presence of an error counts; the field shows its own text instead of the schema's
  // message.
  const hasError = formState.errors.phoneNumber !== undefined;
  // The promise of onSubmit is returned, so isSubmitting, and with it the button's loading state,
  // lasts until it settles. The button isn't disabled for a bad number: pressing it is what brings
  // up the error.
  const submit = handleSubmit((form) => onSubmit(form.phoneNumber));

  return (
    <QuestionPage
      title={templateTs1('startPhonePasswordlessTitle')}
      subtitle={subtitle}
      header={header}
      backgroundColor={backgroundColor}
      footer={
        <>
          {children}
          <Button
            color={getProductButtonColor(product)}
            loading={formState.isSubmitting}
            analytics={buttonAnalytics}
            onPress={() => void submit()}
            testID={`${testID}-button`}
          >
            {templateTs1('startPasswordlessButton')}
          </Button>
        </>
      }
      testID={testID}
    >
      <PhoneNumberControllerTextInput
        control={control}
        name="phoneNumber"
        label={templateTs1('startPhonePasswordlessLabel')}
        product={product}
        autoFocusWithDelay
        errorMessage={hasError ? templateTs1('phoneErrorText') : undefined}
        noTooltip={subtitle !== undefined}
        onClearPress={() => resetField('phoneNumber', { defaultValue: '' })}
        onEnterKeyPress={() => void submit()}
        testID="phone-number-input"
      />
    </QuestionPage>
  );
}
