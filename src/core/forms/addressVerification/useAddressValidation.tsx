import { type ComponentType, useCallback, useMemo, useState, useSyncExternalStore } from 'react';
import type { AddressVerificationRequest } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type AddressModalOverrides,
  AddressValidationModalCollection,
  mergeSettings,
  STATES_WITH_MODAL,
} from './AddressValidationModalCollection';
import {
  type AddressErrors,
  type AddressValidationConfig,
  type AddressValidationState,
  defaultAddressValidationConfig,
} from './addressValidationConfig';
import type { AddressValidationModalProps } from './addressValidationModals';
import {
  type AddressValidationFindings,
  type AddressVerificationCall,
  addressValidationLogger,
  InvalidAddressError,
  useValidateAddressBase,
  type VerifiedAddressOutcome,
} from './validateAddressBase';

/** The flow's request adds what kind of address it is. */
type AddressToValidate = Pick<AddressVerificationRequest, 'address'>;

export interface ValidationModalProps extends AddressValidationModalProps {
  /** Settings of single dialogs. */
  overrides?: AddressModalOverrides;
}

/**
 * How address forms check what is entered. A flow that checks nothing gives a `validate` that resolves
 * at once, with any address, and a modal that shows nothing.
 */
export type AddressValidation = readonly [
  validate: (
    body: AddressToValidate,
  ) => Promise<VerifiedAddressOutcome | ApplicationAddress | undefined>,
  {
    state: AddressValidationFindings;
    AddressValidationModal: ComponentType<ValidationModalProps>;
    hideModal: () => void;
  },
];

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

/** Checks where the customer lives; every check counts unless the flow leaves it out. */
export const useDefaultHomeAddressValidation = (options: AddressValidationOptions) =>
  useAddressValidation(options, { name: 'home', modalDefaults: () => ({}) });

/** Checks that an address for mail may fail. */
export const MAIL_REACHES: AddressValidationState[] = [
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
  validationOptOuts = MAIL_REACHES,
  ...options
}: AddressValidationOptions) =>
  useAddressValidation({ validationOptOuts, ...options }, { name: 'mailing', modalDefaults });

interface ShownErrorsModalProps {
  shownErrors: ShownErrors;
  defaults: ValidationModalProps;
  /** What the flow sets; it wins. */
  own: ValidationModalProps;
}

function ShownErrorsModal({ shownErrors, defaults, own }: ShownErrorsModalProps) {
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

type ShownErrors = ReturnType<typeof createShownErrors>;

/** The errors that a dialog shows, for a component that keeps its identity while they change. */
function createShownErrors() {
  let errors: AddressErrors | undefined;
  const listeners = new Set<() => void>();
  const show = (next: AddressErrors | undefined) => {
    errors = next;
    for (const listener of listeners) listener();
  };
  return {
    show,
    hide: () => show(undefined),
    read: () => errors,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
