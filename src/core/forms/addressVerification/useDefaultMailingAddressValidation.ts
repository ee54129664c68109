import { templateTs1 } from '@/core/strings/templateTs1';
import type { ValidationModalProps } from './AddressValidation';
import type { AddressValidationState } from './addressValidationConfig';
import { type AddressValidationOptions, useAddressValidation } from './useAddressValidation';

/** Mail reaches all of these. */
const OPT_OUTS: AddressValidationState[] = [
  'CMRA',
  'PRIVATE_PO_BOX',
  'COMMERCIAL',
  'PO_BOX',
  'MILITARY',
];

const modalDefaults = (): ValidationModalProps => ({
  errorSubtitle: templateTs1('addressValidationErrorModalSubtitleGeneric'),
  warningSubtitle: templateTs1('addressValidationWarnModalSubtitleGeneric'),
  overrides: {
    DELIVERABLE: {
      isBlocking: true,
      errorSubtitle: templateTs1('errorUndeliverableAddressModalSubtitleMailing'),
      warningSubtitle: templateTs1('warningUndeliverableAddressModalSubtitleMailing'),
    },
  },
});

/** Checks where mail is to go. */
export const useDefaultMailingAddressValidation = ({
  validationOptOuts = OPT_OUTS,
  ...options
}: AddressValidationOptions) =>
  useAddressValidation({ validationOptOuts, ...options }, { name: 'mailing', modalDefaults });
