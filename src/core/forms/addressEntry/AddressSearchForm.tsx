import { Box } from 'vantu-ui/atoms/Box';
import { AutocompleteTextInput } from 'vantu-ui/molecules/textInput/AutocompleteTextInput';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { baseLogger, type Logger } from '@/core/logger/baseLogger';
import { useSayFound } from '@/core/search/useSayFound';
import { config } from '@/core/settings/config';
import { isNonProdWithWiremockPort } from '@/core/settings/environment';
import { templateTs1 } from '@/core/strings/templateTs1';
import { createPlaceLibrary } from '@/platform/placeLibrary/createPlaceLibrary';
import type { PlaceLibrary } from '@/platform/placeLibrary/PlaceLibrary';
import type { FormAddress } from '../address/addressShapes';
import { useFocusWithin } from '../useFocusWithin';
import { useAddressSearch, useAddressSearchViaBootstrap } from './useAddressSearch';
import { usePickAddress, useTypedAddress } from './useTypedAddress';
import './strings';

export interface AddressSearchFormProps {
  testID: string;
  label?: string;
  placeholder?: string;
  helperText?: string;
  /** What stands in the field; it follows this text when it changes. */
  initialFormState?: string;
  autoFocus?: boolean;
  editable?: boolean;
  product?: ProductName;
  dangerouslyHideTooltip?: boolean;
  /** Takes the helper text's place. */
  errorText?: string;
  /** Offers a way on for an address that isn't suggested. */
  allowsEnterAddressManually?: boolean;
  onChangeText?: (text: string) => void;
  onClear?: () => void;
  onBlur?: () => void;
  /** A suggestion was picked, whose address is on its way. */
  onPick?: () => void;
  /** Given the address of the picked suggestion, or else one that has the typed line only. */
  onContinue: (address: FormAddress) => void;
  /** For a form that has the other fields in it and needs no address to go on with. */
  onEnterManually?: () => void;
  logger?: Logger;
}

/** In browsers the maps service is reached through its library; the stand-in takes plain requests. */
export const placeLibrary = isNonProdWithWiremockPort()
  ? undefined
  : createPlaceLibrary(config.GOOGLE_API_KEY);

/** Finds an address while its first line is typed. */
export const AddressSearchForm = (props: AddressSearchFormProps) =>
  placeLibrary ? (
    <AddressSearchFormViaBootstrap library={placeLibrary} {...props} />
  ) : (
    <AddressSearchFormViaService {...props} />
  );

function AddressSearchFormViaService(props: AddressSearchFormProps) {
  const typed = useTypedAddress(props);
  return <AddressSearchField {...props} typed={typed} found={useAddressSearch(typed.search)} />;
}

interface Props extends AddressSearchFormProps {
  library: PlaceLibrary;
}

const logger = baseLogger.extend('AddressSearchFormViaBootstrap');

export function AddressSearchFormViaBootstrap({ library, ...props }: Props) {
  const typed = useTypedAddress(props);
  const found = useAddressSearchViaBootstrap(library, typed.search);
  return <AddressSearchField logger={logger} {...props} typed={typed} found={found} />;
}

interface AddressSearchFieldProps extends AddressSearchFormProps {
  typed: ReturnType<typeof useTypedAddress>;
  found: ReturnType<typeof useAddressSearch>;
}

/** A field with the addresses that were found for what is typed in it. */
function AddressSearchField(props: AddressSearchFieldProps) {
  const {
    typed,
    found,
    label,
    testID,
    errorText,
    product,
    allowsEnterAddressManually = true,
    onBlur,
    placeholder,
    onClear,
    autoFocus,
    editable,
    helperText,
    dangerouslyHideTooltip,
  } = props;
  const { type, pick, hasFailed } = usePickAddress(props, typed, found);
  const { isWithin, enter, leave } = useFocusWithin(onBlur);
  const byHand = {
    id: 'by-hand',
    header: templateTs1('addressSearchEnterManually'),
    isDefault: true,
  };
  const predictions = [
    ...(found.searchResult ?? []),
    ...(allowsEnterAddressManually ? [byHand] : []),
  ];
  const showPredictions = isWithin && typed.isSearching && predictions.length > 0;
  useSayFound(showPredictions ? found.searchResult?.map(({ id }) => id) : undefined, typed.text);
  return (
    <Box onFocus={enter} onBlur={leave} testID={testID}>
      <AutocompleteTextInput
        label={label}
        placeholder={placeholder}
        alwaysShowValue={!label}
        value={typed.text}
        onChangeText={type}
        onClearPress={() => {
          type('');
          onClear?.();
        }}
        autoFocus={autoFocus}
        editable={editable}
        tooltip={errorText ?? helperText}
        isError={errorText !== undefined}
        dangerouslyHideTooltip={dangerouslyHideTooltip && !errorText}
        predictions={predictions}
        showPredictions={showPredictions}
        onPredictionPress={(prediction) => void pick(prediction)}
        onPredictionsClose={() => typed.settle(typed.text)}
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
