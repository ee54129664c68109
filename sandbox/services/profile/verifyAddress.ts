import type { ApplicationAddress } from '@/core/profile/types';
import {
  type AddressVerificationRequest,
  type AddressVerificationResponse,
  VERIFY_ADDRESS_COMMAND,
} from '../../../src/core/profile/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { command } from '../../framework/service.ts';

const ABBREVIATIONS: Record<string, string> = {
  Street: 'St',
  Avenue: 'Ave',
  Road: 'Rd',
  Drive: 'Dr',
  Apartment: 'Apt',
};

/** As the post writes it: "218 maple  street" becomes "218 Maple St". */
const tidy = (line: string) =>
  line
    .trim()
    .split(/\s+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .map((word) => ABBREVIATIONS[word] ?? word)
    .join(' ');

const tidied = (address: ApplicationAddress): ApplicationAddress => ({
  ...address,
  address1: tidy(address.address1),
  address2: address.address2 && tidy(address.address2),
  city: tidy(address.city),
});

/** The address itself says how its check ends: "PO Box 12", "1 Commercial Road", postal code 00000. */
export function checkAddress(address: ApplicationAddress): AddressVerificationResponse {
  if (/\bnowhere\b/i.test(address.address1)) throw typeError(400, 'ADDRESS_INVALID');
  const suggestion = tidied(address);
  const isChanged = JSON.stringify(suggestion) !== JSON.stringify(address);
  return {
    is_success: !/\bunchecked\b/i.test(address.address1),
    is_deliverable: address.postal_code !== '00000',
    is_po_box: /\bp\.?\s*o\.?\s*box\b/i.test(address.address1),
    is_commercial: /\bcommercial\b/i.test(address.address1),
    is_private_mailbox: /\bpmb\b/i.test(address.address1),
    is_cmra: /\bmail center\b/i.test(address.address1),
    suggested_address: /\bunlisted\b/i.test(address.address1) ? undefined : suggestion,
    smarty_suggested_changes: isChanged ? { components: 'standardized' } : undefined,
  };
}

export const verifyAddress = command<AddressVerificationRequest, AddressVerificationResponse>(
  VERIFY_ADDRESS_COMMAND,
  ({ body: { address } }) => checkAddress(address),
);
