import type { AddressErrors } from '../addressValidationConfig';
import type { AddressValidationModalProps } from './AddressValidationBaseModal';
import {
  type AddressModalSettings,
  STATES_WITH_MODAL,
  type StateWithModal,
} from './getVisibleAddressModal';
import { mergeSettings } from './mergeSettings';

export type AddressModalOverrides = Partial<Record<StateWithModal, AddressValidationModalProps>>;

/** Settings that aren't for the collection itself are for every dialog in it. */
export interface AddressValidationModalCollectionProps extends AddressValidationModalProps {
  validationState: { errors: AddressErrors };
  hide: () => void;
  overrides?: AddressModalOverrides;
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
