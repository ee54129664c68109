import { useCallback, useMemo, useState } from 'react';
import type {
  AddressToValidate,
  AddressValidation,
  ValidationModalProps,
} from './AddressValidation';
import {
  type AddressValidationConfig,
  defaultAddressValidationConfig,
} from './addressValidationConfig';
import { createShownErrors, type ShownErrors } from './createShownErrors';
import { InvalidAddressError } from './errors';
import { ShownErrorsModal } from './ShownErrorsModal';
import { useValidateAddressBase } from './useValidateAddressBase';
import { type AddressVerificationCall, addressValidationLogger } from './validateAddressBase';

export type AddressValidationOptions = Partial<AddressValidationConfig> & {
  request: AddressVerificationCall<AddressToValidate>;
};

type Kind = {
  name: 'home' | 'mailing';
  /** What the dialogs say unless the flow has words of its own. */
  modalDefaults: () => ValidationModalProps;
};

const createModal =
  (shownErrors: ShownErrors, modalDefaults: Kind['modalDefaults']) =>
  (own: ValidationModalProps) => (
    <ShownErrorsModal shownErrors={shownErrors} defaults={modalDefaults()} own={own} />
  );

/** Checks addresses and shows a dialog for one that has faults. */
export function useAddressValidation(
  { request, ...options }: AddressValidationOptions,
  { name, modalDefaults }: Kind,
): AddressValidation {
  const config = { ...defaultAddressValidationConfig, ...options };
  const [validateBase, state] = useValidateAddressBase(request, config);
  const [shownErrors] = useState(createShownErrors);
  // Made once for a screen, so that a dialog can fade out and give the focus back.
  const [AddressValidationModal] = useState(() => createModal(shownErrors, modalDefaults));

  const validate = useCallback(
    async (body: AddressToValidate) => {
      addressValidationLogger.info(`Attempting to validate ${name} address`);
      try {
        return await validateBase(body);
      } catch (error) {
        if (error instanceof InvalidAddressError) shownErrors.show(error.errors);
        throw error;
      }
    },
    [validateBase, shownErrors, name],
  );

  return useMemo(
    () => [validate, { state, AddressValidationModal, hideModal: shownErrors.hide }],
    [validate, state, AddressValidationModal, shownErrors],
  );
}
