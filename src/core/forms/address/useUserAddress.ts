import { useMemo } from 'react';
import type { AddressType } from '@/core/profile/types';
import { useAppSelector } from '@/core/store/hooks';
import { convertToAddressFormSchema } from './convertToAddressFormSchema';
import { useFormatCountryCode } from './useFormatCountryCode';
import { selectUserAddress } from './userAddressSelectors';

type Options = { threeDigitCountryCode?: boolean };

function useUserAddress(type: AddressType, options: Options = {}) {
  const known = useAppSelector(selectUserAddress(type));
  const address = useMemo(
    () => ({ ...convertToAddressFormSchema(known ?? {}), country: known?.country_code }),
    [known],
  );
  return useFormatCountryCode({ address, ...options });
}

/** The signed-in customer's addresses; every line is empty while none is known. */
export const useHomeAddress = (options?: Options) => useUserAddress('HOME', options);
export const useMailingAddress = (options?: Options) => useUserAddress('MAILING', options);
