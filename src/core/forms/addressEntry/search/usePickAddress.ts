import { useRef, useState } from 'react';
import { EMPTY_ADDRESS } from '@/core/forms/address/emptyAddress';
import type { AddressPrediction } from '@/core/forms/places/AddressPrediction';
import type { useAddressSearch } from '@/core/forms/places/useAddressSearch';
import type { AddressSearchFormProps } from './addressSearchFormProps';
import type { useTypedAddress } from './useTypedAddress';

type Search = Pick<ReturnType<typeof useAddressSearch>, 'getAddressDetails'>;

/** Turns a picked suggestion into its address. What is typed meanwhile counts more. */
export function usePickAddress(
  { onContinue, onEnterManually, logger }: AddressSearchFormProps,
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
