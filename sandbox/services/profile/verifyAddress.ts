import type {
  AddressVerificationRequest,
  AddressVerificationResponse,
} from '@/core/profile/endpoints';
import { VERIFY_ADDRESS_COMMAND } from '../../../src/core/profile/endpoints.ts';
import { command } from '../../framework/service.ts';

/** The address itself says how its check ends: "PO Box 12", "1 Commercial Road", postal code 00000. */
export const verifyAddress = command<AddressVerificationRequest, AddressVerificationResponse>(
  VERIFY_ADDRESS_COMMAND,
  ({ body: { address } }) => ({
    is_success: true,
    is_deliverable: address.postal_code !== '00000',
    is_po_box: /\bp\.?\s*o\.?\s*box\b/i.test(address.address1),
    is_commercial: /\bcommercial\b/i.test(address.address1),
    is_private_mailbox: /\bpmb\b/i.test(address.address1),
    is_cmra: /\bmail center\b/i.test(address.address1),
    suggested_address: address,
  }),
);
