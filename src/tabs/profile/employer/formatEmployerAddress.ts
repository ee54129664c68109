import type { FormAddress } from '@/core/forms/address/types';

/** The first line, and below it what is known of the place. */
export function formatEmployerAddress(address: FormAddress): string {
  const { addressLine1, city, state, postalCode } = address;
  const place = [city, state].filter(Boolean).join(', ');
  const lastLine = [place, postalCode].filter(Boolean).join(' ');
  return lastLine ? `${addressLine1}\n${lastLine}` : addressLine1;
}
