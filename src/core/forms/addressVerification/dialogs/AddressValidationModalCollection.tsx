/*
 * Renders a dialog for every check that has one and makes at most one of them visible. Settings
 * are merged per dialog first, because the choice of the visible one depends on which of them
 * block.
 */
import type { ComponentType } from 'react';
import type { AddressValidationModalProps } from './AddressValidationBaseModal';
import {
  CMRAAddressModal,
  CommercialAddressModal,
  GenericInvalidAddressModal,
  MilitaryAddressModal,
  NonDeliverableAddressModal,
  POBoxAddressModal,
  PrivatePOBoxAddressModal,
} from './addressValidationModals';
import {
  getVisibleAddressModal,
  STATES_WITH_MODAL,
  type StateWithModal,
} from './getVisibleAddressModal';
import {
  type AddressValidationModalCollectionProps,
  mergeAddressValidationModalCollectionPropsWithOverrides,
} from './mergeAddressValidationModalCollectionPropsWithOverrides';

/**
 * The Record type makes the compiler demand a component for each entry of STATES_WITH_MODAL.
 */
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
  // While the collection is hidden this is undefined, which equals no state, so no dialog shows.
  const visible = props.isVisible
    ? getVisibleAddressModal(settings, props.validationState.errors)
    : undefined;
  return STATES_WITH_MODAL.map((state) => {
    const Modal = MODALS[state];
    // isVisible follows the spread, so an override can't open a second dialog.
    return <Modal key={state} {...settings[state]} isVisible={state === visible} />;
  });
}
