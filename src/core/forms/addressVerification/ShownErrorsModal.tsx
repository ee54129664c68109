import { useSyncExternalStore } from 'react';
import type { ValidationModalProps } from './AddressValidation';
import type { ShownErrors } from './createShownErrors';
import { AddressValidationModalCollection } from './dialogs/AddressValidationModalCollection';
import { STATES_WITH_MODAL } from './dialogs/getVisibleAddressModal';
import type { AddressModalOverrides } from './dialogs/mergeAddressValidationModalCollectionPropsWithOverrides';
import { mergeSettings } from './dialogs/mergeSettings';

interface ShownErrorsModalProps {
  shownErrors: ShownErrors;
  defaults: ValidationModalProps;
  /** What the flow sets; it wins. */
  own: ValidationModalProps;
}

export function ShownErrorsModal({ shownErrors, defaults, own }: ShownErrorsModalProps) {
  const errors = useSyncExternalStore(shownErrors.subscribe, shownErrors.read);
  return (
    <AddressValidationModalCollection
      {...mergeSettings({ isVisible: errors !== undefined }, defaults, own)}
      validationState={{ errors: errors ?? {} }}
      hide={shownErrors.hide}
      overrides={mergeOverrides(defaults.overrides, own.overrides)}
    />
  );
}

const mergeOverrides = (
  defaults: AddressModalOverrides = {},
  own: AddressModalOverrides = {},
): AddressModalOverrides =>
  Object.fromEntries(
    STATES_WITH_MODAL.map((state) => [state, mergeSettings(defaults[state], own[state])]),
  );
