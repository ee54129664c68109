/*
 * Defines one dialog per kind of address problem by giving createModal an analytics identifier and
 * default text keys. The resulting components share AddressValidationBaseModal for layout and
 * buttons, and differ just in wording and in the name they report under.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AddressValidationBaseModal,
  type AddressValidationModalProps,
} from './AddressValidationBaseModal';

/**
 * Without a type annotation the constant keeps its literal type, which lets Texts limit subtitles
 * to these keys.
 */
const GENERIC = 'addressValidationErrorModalSubtitleGeneric';
const HOME = 'addressValidationErrorModalSubtitleHome';

type Texts = {
  title: string;
  error: typeof GENERIC | typeof HOME;
  /** Where the dialog never warns, what it says as an error. */
  warning?: typeof GENERIC;
};

/**
 * A caller's text wins unless it is null or undefined; an empty string is kept. Without a warning
 * key, the generic warning subtitle is used, whichever error subtitle was chosen.
 */
const createModal =
  (analyticsIdentifier: string, { title, error, warning }: Texts) =>
  (props: AddressValidationModalProps) => (
    <AddressValidationBaseModal
      {...props}
      analyticsIdentifier={analyticsIdentifier}
      errorTitle={props.errorTitle ?? templateTs1(title)}
      errorSubtitle={props.errorSubtitle ?? templateTs1(error)}
      warningTitle={props.warningTitle ?? templateTs1(title)}
      warningSubtitle={
        props.warningSubtitle ?? templateTs1(warning ?? 'addressValidationWarnModalSubtitleGeneric')
      }
    />
  );

export const NonDeliverableAddressModal = createModal('NonDeliverable', {
  title: 'addressValidationUndeliverableAddressModalTitle',
  error: GENERIC,
});
export const POBoxAddressModal = createModal('POBox', {
  title: 'addressValidationPOBoxAddressModalTitle',
  error: HOME,
});
export const CommercialAddressModal = createModal('CommercialAddress', {
  title: 'addressValidationCommercialAddressModalTitle',
  error: HOME,
});
export const CMRAAddressModal = createModal('CMRAAddress', {
  title: 'addressValidationCMRAModalTitle',
  error: GENERIC,
});
/**
 * Serves the PRIVATE_PO_BOX check but reports as PrivateMailbox, so analytics names can't be
 * derived from the check's name.
 */
export const PrivatePOBoxAddressModal = createModal('PrivateMailbox', {
  title: 'addressValidationPrivateMailboxModalTitle',
  error: HOME,
});
export const MilitaryAddressModal = createModal('MilitaryAddress', {
  title: 'addressValidationMilitaryAddressModalTitle',
  error: HOME,
});

/**
 * Kept apart from the exported component, which wraps it to force isBlocking after the caller's
 * props.
 */
const InvalidAddressModal = createModal('GenericInvalidAddress', {
  title: 'invalidAddressModalHeader',
  error: GENERIC,
  warning: GENERIC,
});
/** Without a usable suggestion there is nothing to go on with. */
export const GenericInvalidAddressModal = (props: AddressValidationModalProps) => (
  <InvalidAddressModal {...props} isBlocking />
);
