/*
 * Builds a one-field page on react-hook-form, where the schema judges the digits and their
 * validity decides whether the button can be pressed. A press, or the Enter key under the same
 * conditions, goes through handleSubmit to the caller's onSubmit. The field shows the schema's
 * message or else the error that the caller passes in. That second error lives with the caller, so
 * clearing the field has to reset it there as well.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { Controller, useForm } from 'react-hook-form';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import { formatWithMask, GENERIC_LAST_FOUR_MASK } from '@/core/forms/inputs/masks';
import { lastFourSchema } from '@/core/forms/schemas/codeSchemas';

interface Props extends Pick<QuestionPageProps, 'backgroundColor'> {
  headerText: string;
  subHeaderText?: string;
  /** The field's label. */
  inputPlaceholderText: string;
  buttonText: string;
  buttonAnalytics: AnalyticsPair;
  /**
   * The form counts as submitting until this promise settles, so the promise has to span the whole
   * request for the button to stay busy that long.
   */
  onSubmit: (form: { lastFour: string }) => Promise<void>;
  isLoading?: boolean;
  isDisabled?: boolean;
  /**
   * Gives way to the schema's message while there is one. Any string marks the field as wrong, so
   * pass undefined when there is no error.
   */
  apiErrorText?: string;
  resetApiErrorText?: () => void;
  secureTextEntry?: boolean;
  product?: ProductName;
  /** Another way on, below the button. */
  footer?: ReactNode;
  testID?: string;
  /** The others are made of the page's, unless they are given too. */
  buttonTestID?: string;
  inputTestID?: string;
  titleTestID?: string;
}

/** Asks for four last digits that prove who the customer is. */
export function GenericLastFourVerificationForm(props: Props) {
  const {
    isLoading,
    isDisabled,
    apiErrorText,
    resetApiErrorText,
    product = 'Brand',
    testID = 'generic-last-four-verification-form',
    onSubmit,
    headerText,
    subHeaderText,
    backgroundColor,
    titleTestID,
    buttonAnalytics,
    buttonTestID,
    buttonText,
    footer,
    inputPlaceholderText,
    secureTextEntry,
    inputTestID,
  } = props;
  // Once a submit has brought up a schema error, typing doesn't check it again; the message stays
  // until the next submit or until the field is cleared.
  const { control, formState, handleSubmit, resetField } = useForm({
    resolver: valibotResolver(lastFourSchema),
    defaultValues: { lastFour: '' },
    reValidateMode: 'onSubmit',
  });
  const { isDirty, isValid, isSubmitting, errors } = formState;
  const errorText = errors.lastFour?.message ?? apiErrorText;
  // The form is dirty only while the field differs from its empty default, so the button is off on
  // an untouched page.
  const isReady = isDirty && isValid && !isDisabled;
  // The caller's flag adds to the form's own, for work that goes on outside the promise of
  // onSubmit.
  const isBusy = isLoading || isSubmitting;
  const submit = handleSubmit(onSubmit);

  return (
    <QuestionPage
      title={headerText}
      subtitle={subHeaderText}
      backgroundColor={backgroundColor}
      testID={testID}
      titleTestID={titleTestID}
      footer={
        <>
          <Button
            color={getProductButtonColor(product)}
            disabled={!isReady}
            loading={isBusy}
            analytics={buttonAnalytics}
            onPress={() => void submit()}
            testID={buttonTestID ?? `${testID}-button`}
          >
            {buttonText}
          </Button>
          {footer}
        </>
      }
    >
      <Controller
        control={control}
        name="lastFour"
        render={({ field }) => (
          <GenericLastFourInput
            ref={field.ref}
            value={field.value}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            label={inputPlaceholderText}
            secureTextEntry={secureTextEntry ?? true}
            autoFocusWithDelay
            isError={errorText !== undefined}
            tooltip={errorText}
            product={product}
            onClearPress={() => {
              // Puts back the empty default and drops the error and the dirty mark, which turns
              // the button off again.
              resetField('lastFour');
              resetApiErrorText?.();
            }}
            onEnterKeyPress={() => {
              // Enter doesn't pass through the button, so the conditions that disable it are
              // repeated here; without them a second press could send the digits twice.
              if (isReady && !isBusy) void submit();
            }}
            testID={inputTestID ?? `${testID}-input`}
          />
        )}
      />
    </QuestionPage>
  );
}

/** The last four digits of a number that the customer has. */
export const GenericLastFourInput = ({ value = '', label = '', ...props }: TextInputProps) => (
  <TextInput
    secureTextEntry
    {...props}
    label={label}
    value={formatWithMask(value, GENERIC_LAST_FOUR_MASK).formatted}
    keyboardType="number-pad"
    autoCorrect={false}
    maxLength={GENERIC_LAST_FOUR_MASK.length}
  />
);
