import { useDebouncedInputOutput } from '@/core/hooks/useDebouncedInputOutput';
import type { FoundPlace, PlaceLibrary } from '@/platform/placeLibrary/PlaceLibrary';
import type { AddressPrediction } from './AddressPrediction';
import {
  DEFAULT_ADDRESS_AUTOCOMPLETE_PREDICTIONS_LIMIT,
  INPUT_TEXT_DEBOUNCE_MS,
} from './addressSearchConstants';
import { parseAddressDetailsResponse } from './parseAddressDetailsResponse';
import type { AddressSearch, AddressSearchInput } from './useAddressSearch';

const toPrediction = ({ placeId, header = '', ...rest }: FoundPlace): AddressPrediction => ({
  ...rest,
  id: placeId,
  header,
});

/** `useAddressSearch` with the library in place of requests. */
export function useAddressSearchViaBootstrap(
  library: PlaceLibrary,
  { input, skipSearch }: AddressSearchInput,
): AddressSearch {
  const searchResult = useDebouncedInputOutput({
    input,
    skip: skipSearch || !input.trim(),
    debounceMs: INPUT_TEXT_DEBOUNCE_MS,
    callback: async (text) => {
      const places = await library.findAddresses(text);
      return places.slice(0, DEFAULT_ADDRESS_AUTOCOMPLETE_PREDICTIONS_LIMIT).map(toPrediction);
    },
  });
  return {
    searchResult,
    getAddressDetails: async (placeId) =>
      parseAddressDetailsResponse({
        address_components: await library.getAddressComponents(placeId),
      }),
  };
}
