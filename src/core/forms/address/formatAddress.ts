import { toCityAndOrState } from './toCityAndOrState';
import {
  type DisplayAddress,
  type FormAddress,
  isFormShaped,
  type VerifiedUSPSAddress,
} from './types';

type Lines = { line1?: string; line2?: string; postalCode?: string; city?: string; state?: string };

/** An address as it stands on an envelope. */
export function formatAddress(address: FormAddress | DisplayAddress | VerifiedUSPSAddress): string {
  const { line1, line2, postalCode, ...place } = linesOf(address);
  const lastLine = `${toCityAndOrState(place)} ${postalCode ?? ''}`;
  return [line1, line2 || undefined, lastLine].filter((line) => line !== undefined).join('\n');
}

/** Only where the back end's own address lacks its first line does the text begin with the next. */
function linesOf(address: FormAddress | DisplayAddress | VerifiedUSPSAddress): Lines {
  const { city, state } = address;
  if (isFormShaped(address)) {
    const { addressLine1 = '', addressLine2, postalCode } = address;
    return { line1: addressLine1, line2: addressLine2, postalCode, city, state };
  }
  const { address1 = '', address2 } = address;
  return 'postalCode' in address
    ? { line1: address1, line2: address2, postalCode: address.postalCode, city, state }
    : {
        line1: address1 || undefined,
        line2: address2,
        postalCode: address.postal_code,
        city,
        state,
      };
}
