import type { ComponentType } from 'react';
import type { AddressErrors } from './addressValidationConfig';
import {
  type AddressValidationModalProps,
  CMRAAddressModal,
  CommercialAddressModal,
  GenericInvalidAddressModal,
  MilitaryAddressModal,
  NonDeliverableAddressModal,
  POBoxAddressModal,
  PrivatePOBoxAddressModal,
} from './addressValidationModals';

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

export type AddressModalOverrides = Partial<Record<StateWithModal, AddressValidationModalProps>>;

/** Settings that aren't for the collection itself are for every dialog in it. */
interface AddressValidationModalCollectionProps extends AddressValidationModalProps {
  validationState: { errors: AddressErrors };
  hide: () => void;
  overrides?: AddressModalOverrides;
}

const MODALS: Record<StateWithModal, ComponentType<AddressValidationModalProps>> = {
  DELIVERABLE: NonDeliverableAddressModal,
  PO_BOX: POBoxAddressModal,
  COMMERCIAL: CommercialAddressModal,
  CMRA: CMRAAddressModal,
  PRIVATE_PO_BOX: PrivatePOBoxAddressModal,
  SUGGESTED_ADDRESS_VALIDATION: GenericInvalidAddressModal,
  MILITARY: MilitaryAddressModal,
};

/** Shows the one dialog that names what is wrong with an address. */
export function AddressValidationModalCollection(props: AddressValidationModalCollectionProps) {
  const settings = mergeAddressValidationModalCollectionPropsWithOverrides(props);
  const visible = props.isVisible
    ? getVisibleAddressModal(settings, props.validationState.errors)
    : undefined;
  return STATES_WITH_MODAL.map((state) => {
    const Modal = MODALS[state];
    return <Modal key={state} {...settings[state]} isVisible={state === visible} />;
  });
}

/** The one dialog to show: what keeps the customer from going on comes before any warning. */
export function getVisibleAddressModal(
  settings: AddressModalSettings,
  errors: AddressErrors,
): StateWithModal | undefined {
  const failed = STATES_WITH_MODAL.filter((state) => errors[state]);
  return failed.find((state) => settings[state].isBlocking) ?? failed[0];
}

/** The settings of each dialog. All hide the collection before they do anything else. */
export function mergeAddressValidationModalCollectionPropsWithOverrides({
  validationState,
  isVisible,
  hide,
  overrides = {},
  onBackToEdit,
  onContinue,
  ...forAll
}: AddressValidationModalCollectionProps): AddressModalSettings {
  const hideAnd = (action?: () => void) => () => {
    hide();
    action?.();
  };
  const base: AddressValidationModalProps = {
    onBackToEdit: hideAnd(onBackToEdit),
    onContinue: hideAnd(onContinue),
    isBlocking: true,
  };
  const entries = STATES_WITH_MODAL.map((state) => [
    state,
    mergeSettings(base, forAll, overrides[state]),
  ]);
  return Object.fromEntries(entries);
}

/** Later settings win; one that is left open leaves the earlier one in place. */
export const mergeSettings = <Settings extends object>(
  ...sources: (Settings | undefined)[]
): Settings =>
  Object.fromEntries(
    sources
      .flatMap((source) => Object.entries(source ?? {}))
      .filter(([, value]) => value !== undefined),
  ) as Settings;
