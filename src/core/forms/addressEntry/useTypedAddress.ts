import { useRef, useState } from 'react';
import { EMPTY_ADDRESS } from '../address/addressShapes';
import type { AddressSearchFormProps } from './AddressSearchForm';
import type { AddressPrediction, useAddressSearch } from './useAddressSearch';

/** The text of the search field, and whether it is something to search for. */
export function useTypedAddress({ initialFormState = '', onChangeText }: AddressSearchFormProps) {
  const [given, setGiven] = useState(initialFormState);
  const [text, setText] = useState(initialFormState);
  const [isSearching, setIsSearching] = useState(false);
  if (given !== initialFormState) {
    setGiven(initialFormState);
    setText(initialFormState);
  }
  return {
    text,
    isSearching,
    type: (next: string) => {
      setText(next);
      setIsSearching(next.trim() !== '');
      onChangeText?.(next);
    },
    /** Shows an address that was found, which nothing more is suggested for. */
    settle: (found: string) => {
      setText(found);
      setIsSearching(false);
    },
    search: { input: text, skipSearch: !isSearching },
  };
}

type Search = Pick<ReturnType<typeof useAddressSearch>, 'getAddressDetails'>;

/** Turns a picked suggestion into its address. What is typed meanwhile counts more. */
export function usePickAddress(
  { onPick, onContinue, onEnterManually, logger }: AddressSearchFormProps,
  typed: ReturnType<typeof useTypedAddress>,
  { getAddressDetails }: Search,
) {
  const [hasFailed, setHasFailed] = useState(false);
  const latestPick = useRef<string>(undefined);

  const type = (text: string) => {
    latestPick.current = undefined;
    setHasFailed(false);
    typed.type(text);
  };

  const pick = async ({ id, isDefault }: AddressPrediction) => {
    setHasFailed(false);
    if (isDefault) {
      typed.settle(typed.text);
      if (onEnterManually) return onEnterManually();
      return onContinue({ ...EMPTY_ADDRESS, addressLine1: typed.text.trim() });
    }
    latestPick.current = id;
    onPick?.();
    try {
      const address = await getAddressDetails(id);
      if (latestPick.current !== id) return;
      typed.settle(address.addressLine1);
      onContinue(address);
    } catch (error) {
      if (latestPick.current !== id) return;
      logger?.error('The address of a suggestion could not be loaded', { error });
      setHasFailed(true);
    }
  };

  return { type, pick, hasFailed };
}
