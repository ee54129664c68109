/*
 * Lays out an address form: the caller's first line, then inputs for the second line, city and
 * postal code, and a dropdown for the state. Everything reads and writes the one `form` in the
 * props. The text inputs get their value, handlers and error from useAddressField, while the state
 * is chosen through `form.setSelectedState` and its error is looked up by hand.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isIOS } from '@/platform/os/isIOS';
import { type AddressFieldsProps, messageOf } from './addressFieldProps';
import { PostalCodeInput } from './PostalCodeInput';
import { SelectDropdown } from './SelectDropdown';
import { useAddressField } from './useAddressField';
import '../strings';

interface Props extends AddressFieldsProps {
  /** The first line; how it is entered differs from form to form. */
  line1: ReactNode;
  /**
   * Prefix of the fields' own ids, such as `-city`; the first line brings its own.
   */
  testID: string;
}

/** Keyboards that suggest nothing. */
const plainKeyboard = {
  keyboardType: isIOS() ? 'ascii-capable' : 'visible-password',
  autoCorrect: false,
} as const;

export function AddressFields(props: Props) {
  const { form, line1, fiveDigitPostalCodeOnly, verifiedAddressError, testID } = props;
  // Passing `form.formState` ties this lookup to the state that the render subscribes to;
  // `getFieldState` alone subscribes to nothing. The error doesn't go through `shownError`, so it
  // appears at once.
  const { error: stateError } = form.getFieldState('state', form.formState);
  const stateMessage = messageOf(stateError, props.altErrorMessages?.state);
  // The one field that takes a forced error: with `verifiedAddressError` set it is marked wrong
  // even if the form itself has nothing against it.
  const line2 = useAddressField('addressLine2', props, verifiedAddressError);
  const city = useAddressField('city', props);
  const postalCode = useAddressField('postalCode', props);
  return (
    <Box gap="s" paddingVertical="s">
      {line1}
      <TextInput
        {...plainKeyboard}
        {...line2}
        label={templateTs1('addressFormLine2Placeholder')}
        autoComplete="address-line2"
        testID={`${testID}-line2`}
      />
      <TextInput
        {...plainKeyboard}
        {...city}
        label={templateTs1('addressFormCityPlaceholder')}
        textContentType="addressCity"
        testID={`${testID}-city`}
      />
      <Box flexDirection="row" alignItems="flex-start" gap="s">
        <SelectDropdown
          flex={1}
          label={templateTs1('addressFormStatePlaceholder')}
          items={form.stateDropdownData}
          selectedItem={form.selectedState}
          setSelectedItem={form.setSelectedState}
          editable={city.editable}
          isError={stateError !== undefined}
          tooltip={stateMessage}
          onToggle={props.onToggleStates}
          testID={`${testID}-state`}
        />
        <PostalCodeInput
          {...postalCode}
          flex={1}
          onBlur={() => {
            // This handler replaces the one from the spread, so it has to call it. That call marks
            // the field as touched; without it `shownError` would go on hiding the error of a
            // changed postal code.
            postalCode.onBlur();
            // Whoever has come this far may have passed over the state.
            void form.trigger('state');
          }}
          label={templateTs1('addressFormPostalCodePlaceholder')}
          autoComplete="postal-code"
          maxLength={fiveDigitPostalCodeOnly ? 5 : 10}
          testID={`${testID}-postal-code`}
        />
      </Box>
    </Box>
  );
}
