/*
 * Binds the income input to a form field and adds the sheet that explains what counts.
 * useController supplies the value, the change and blur handlers and the ref, through which the
 * form's setFocus reaches the input. The tooltip link opens the sheet, which is rendered beside
 * the input. Clearing sets the field to undefined and not to 0, so an emptied field isn't taken
 * for an income of nothing.
 */
import { type Control, type FieldPath, type FieldValues, useController } from 'react-hook-form';
import type { TextInputProps } from 'vantu-ui/molecules/textInput/textInputProps';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AnnualIncomeSheet } from './AnnualIncomeSheet';
import { IncomeTextInput } from './IncomeTextInput';
import '../strings';

interface Props<Form extends FieldValues>
  extends Pick<TextInputProps, 'autoFocusWithDelay' | 'editable' | 'onEnterKeyPress'> {
  control: Control<Form>;
  name: FieldPath<Form>;
  testID: string;
}

/** Asks for the yearly income, and tells what belongs to it. */
export function IncomeControllerTextInput<Form extends FieldValues>(props: Props<Form>) {
  // The remaining props are spread onto the input first, so the bindings to the form field that
  // follow would win over them.
  const { control, name, testID, ...input } = props;
  const { field, fieldState } = useController({ control, name });
  const { actionSheetRef, openSheet } = useSheet();
  const isError = fieldState.error !== undefined;
  return (
    <>
      <IncomeTextInput
        {...input}
        ref={field.ref}
        label={templateTs1('creditCardOnboardingIncomeLabel')}
        value={field.value}
        onChangeValue={field.onChange}
        onBlur={field.onBlur}
        onClearPress={() => field.onChange(undefined)}
        isError={isError}
        // The rules mark the field without words.
        tooltip={isError ? templateTs1('creditCardOnboardingIncomeMissing') : undefined}
        tooltipLink={templateTs1('creditCardOnboardingIncomeLink')}
        tooltipLinkColor="productCreditCardPrimary"
        onTooltipLinkPress={openSheet}
        product="CreditCard"
        testID={`${testID}-income-input`}
      />
      <AnnualIncomeSheet actionSheetRef={actionSheetRef} testID={testID} />
    </>
  );
}
