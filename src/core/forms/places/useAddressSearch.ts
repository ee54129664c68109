import { useCallback, useMemo } from 'react';
import type { FormAddress } from '@/core/forms/address/types';
import { useDebouncedInputOutput } from '@/core/hooks/useDebouncedInputOutput';
import { type AddressPrediction, parsePrediction } from './AddressPrediction';
import {
  DEFAULT_ADDRESS_AUTOCOMPLETE_PREDICTIONS_LIMIT,
  INPUT_TEXT_DEBOUNCE_MS,
} from './addressSearchConstants';
import {
  useLazyAddressAutocompletePredictionsQuery,
  useLazyAddressDetailsQuery,
} from './injectedGooglePlacesApi';
import { parseAddressDetailsResponse } from './parseAddressDetailsResponse';

export type AddressSearchInput = { input: string; skipSearch: boolean };

export type AddressSearch = {
  /** Nothing while there is nothing to suggest from. */
  searchResult: AddressPrediction[] | undefined;
  /** The whole address of a suggestion; rejects when it can't be had. */
  getAddressDetails: (placeId: string) => Promise<FormAddress>;
};

const PREFER_CACHE = true;

/** Suggests addresses for what is typed. The record keeps its identity until one of its parts changes. */
export function useAddressSearch({ input, skipSearch }: AddressSearchInput): AddressSearch {
  const [askForPredictions] = useLazyAddressAutocompletePredictionsQuery();
  const [askForDetails] = useLazyAddressDetailsQuery();

  const searchResult = useDebouncedInputOutput({
    input,
    skip: skipSearch || !input.trim(),
    debounceMs: INPUT_TEXT_DEBOUNCE_MS,
    callback: async (text) => {
      const { predictions } = await askForPredictions({ input: text }, PREFER_CACHE).unwrap();
      return predictions
        .slice(0, DEFAULT_ADDRESS_AUTOCOMPLETE_PREDICTIONS_LIMIT)
        .map(parsePrediction);
    },
  });

  const getAddressDetails = useCallback(
    async (placeId: string) => {
      const { result } = await askForDetails({ place_id: placeId }, PREFER_CACHE).unwrap();
      if (!result) throw new Error('There are no details of this place');
      return parseAddressDetailsResponse(result);
    },
    [askForDetails],
  );

  return useMemo(() => ({ searchResult, getAddressDetails }), [searchResult, getAddressDetails]);
}
