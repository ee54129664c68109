/*
 * Draws the search input with its suggestions, whichever source they come from. The caller
 * supplies the typed text and the results as `typed` and `found`, and usePickAddress turns them
 * into the handlers for typing and picking. A failed pick is reported in a tooltip of its own
 * under the input, so it doesn't displace the field's error.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { AutocompleteTextInput } from 'vantu-ui/molecules/textInput/AutocompleteTextInput';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { useFocusWithin } from '@/core/forms/inputs/otp/useFocusWithin';
import type { useAddressSearch } from '@/core/forms/places/useAddressSearch';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AddressSearchFormProps } from './addressSearchFormProps';
import { usePickAddress } from './usePickAddress';
import type { useTypedAddress } from './useTypedAddress';
import '../strings';

interface AddressSearchFieldProps extends AddressSearchFormProps {
  typed: ReturnType<typeof useTypedAddress>;
  found: ReturnType<typeof useAddressSearch>;
}

/** A field with the addresses that were found for what is typed in it. */
export function AddressSearchField(props: AddressSearchFieldProps) {
  // `errorText` takes precedence over `helperText` and also lifts `dangerouslyHideTooltip`, so a
  // field that hides its hints still shows its errors.
  const {
    typed,
    found,
    label,
    testID,
    errorText,
    product,
    allowsEnterAddressManually = true,
  } = props;
  const { type, pick, hasFailed } = usePickAddress(props, typed, found);
  // The handlers sit on the surrounding box, so focus counts for the input and its suggestions
  // together. The host's `onBlur` goes in here and isn't given to the input.
  const { isWithin, enter, leave } = useFocusWithin(props.onBlur);
  // Not an address, yet it goes through the same `pick` as the found ones.
  const byHand = {
    id: 'by-hand',
    header: templateTs1('addressSearchEnterManually'),
    isDefault: true,
  };
  // Two results make three rows when manual entry is allowed. With no results yet, the manual row
  // stands alone.
  const predictions = [
    ...(found.searchResult ?? []),
    ...(allowsEnterAddressManually ? [byHand] : []),
  ];
  // With manual entry off and nothing found there is no row, so the list stays closed.
  const showPredictions = isWithin && typed.isSearching && predictions.length > 0;
  return (
    <Box onFocus={enter} onBlur={leave} testID={testID}>
      <AutocompleteTextInput
        label={label}
        placeholder={props.placeholder}
        alwaysShowValue={!label}
        value={typed.text}
        onChangeText={type}
        onClearPress={() => {
          // Clearing takes the same path as typing, with empty text, before the host hears of it.
          type('');
          props.onClear?.();
        }}
        autoFocus={props.autoFocus}
        editable={props.editable}
        tooltip={errorText ?? props.helperText}
        isError={errorText !== undefined}
        dangerouslyHideTooltip={props.dangerouslyHideTooltip && !errorText}
        predictions={predictions}
        showPredictions={showPredictions}
        onPredictionPress={(prediction) => void pick(prediction)}
        predictionsAnalytics={['AddressSearchSuggestion']}
        defaultOptionAnalytics={['AddressSearchEnterManually']}
        product={product}
        testID={testID}
      />
      {hasFailed ? (
        <TextInputTooltip
          isError
          tooltip={templateTs1('addressSearchDetailsErrorText')}
          testID={`${testID}-details`}
        />
      ) : null}
    </Box>
  );
}
