import { toCityAndOrState } from './toCityAndOrState';
import type { FormAddress } from './types';

/** The lines of an address that have something in them. */
export const toAddressTextArray = (address: FormAddress): string[] =>
  [
    address.addressLine1,
    address.addressLine2,
    `${toCityAndOrState(address)} ${address.postalCode}`.trim(),
    address.country,
  ].filter((line): line is string => !!line);

export const toAddressText = (address: FormAddress): string =>
  toAddressTextArray(address).join('\n');
