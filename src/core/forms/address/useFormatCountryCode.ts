import { useMemo } from 'react';
import type { FormAddress } from './types';
import { withCountryCode } from './withCountryCode';

type Args = { address: FormAddress; threeDigitCountryCode?: boolean };

/** Forms start again from an address that changes identity, so it keeps it. */
export const useFormatCountryCode = ({ address, threeDigitCountryCode }: Args): FormAddress =>
  useMemo(
    () => withCountryCode(address, { threeDigitCountryCode }),
    [address, threeDigitCountryCode],
  );
