import type { AddressErrors } from '../addressValidationConfig';
import type { AddressValidationModalProps } from './AddressValidationBaseModal';

/** The checks that have a dialog; of several that fail, the first one here is shown. */
export const STATES_WITH_MODAL = [
  'DELIVERABLE',
  'PO_BOX',
  'COMMERCIAL',
  'CMRA',
  'PRIVATE_PO_BOX',
  'SUGGESTED_ADDRESS_VALIDATION',
  'MILITARY',
] as const;

export type StateWithModal = (typeof STATES_WITH_MODAL)[number];
export type AddressModalSettings = Record<StateWithModal, AddressValidationModalProps>;

/** The one dialog to show: what keeps the customer from going on comes before any warning. */
export function getVisibleAddressModal(
  settings: AddressModalSettings,
  errors: AddressErrors,
): StateWithModal | undefined {
  const failed = STATES_WITH_MODAL.filter((state) => errors[state]);
  return failed.find((state) => settings[state].isBlocking) ?? failed[0];
}
