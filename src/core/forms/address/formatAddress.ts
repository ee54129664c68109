import {
  type AnyAddress,
  convertToAddressFormSchema,
  type DisplayAddress,
  type FormAddress,
  isFormShaped,
  type VerifiedUSPSAddress,
} from './addressShapes';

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

/** An address with both its lines in one, and its country where it has one. */
export function formatAddressToString(address: FormAddress): string {
  const { addressLine1, addressLine2, city, state, postalCode, country } = address;
  const street = addressLine2 ? `${addressLine1}, ${addressLine2}` : addressLine1;
  const lines = [street, `${city}, ${state} ${postalCode}`, country];
  return lines.filter((line) => line !== undefined && line !== '').join('\n');
}

/** An address in one line; empty for none. */
export function formatInlineAddress(address: AnyAddress | undefined): string {
  if (!address) return '';
  const { addressLine1, addressLine2, city, state, postalCode } =
    convertToAddressFormSchema(address);
  const street = addressLine2 ? `${addressLine1} ${addressLine2}` : addressLine1;
  return `${street}, ${city}, ${state} ${postalCode}`;
}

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

/** Either one alone stands without a comma. */
export const toCityAndOrState = ({ city, state }: { city?: string; state?: string }): string =>
  [city, state].filter(Boolean).join(', ');
