/*
 * Builds the dialogs that report a failed address check, all on top of SpeedBumpModal. createModal
 * ties an analytics identifier to a set of default text keys and returns a component, which fills
 * in the titles and subtitles its caller left out. AddressValidationBaseModal then turns
 * isBlocking into either an error look with one button or a warning look with two, and passes what
 * remains on to SpeedBumpModal. The strings import is there for its side effect: it registers the
 * texts that the keys refer to.
 */
import { SpeedBumpModal, type SpeedBumpModalProps } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface AddressValidationModalProps extends Partial<SpeedBumpModalProps> {
  /** Leaves only the way back to the address; otherwise it may be kept. */
  isBlocking?: boolean;
  errorTitle?: string;
  errorSubtitle?: string;
  warningTitle?: string;
  warningSubtitle?: string;
  continueText?: string;
  backToEditText?: string;
  onBackToEdit?: () => void;
  /**
   * Reached only from the warning look; a blocking dialog has no button that calls it.
   */
  onContinue?: () => void;
}

const GENERIC = 'addressValidationErrorModalSubtitleGeneric';
const HOME = 'addressValidationErrorModalSubtitleHome';

type Texts = {
  title: string;
  error: typeof GENERIC | typeof HOME;
  /** Where the dialog never warns, what it says as an error. */
  warning?: typeof GENERIC;
};

/**
 * Fallbacks use ??, so an empty string from the caller stays and only null or undefined gives way
 * to the default. Texts are looked up during render, not when the module loads. The identifier
 * comes after the spread, so props can't replace it.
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
/**
 * With isBlocking set, its edit button reports as
 * AddressValidationErrorModal-POBox-EditAddressButton.
 */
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
export const PrivatePOBoxAddressModal = createModal('PrivateMailbox', {
  title: 'addressValidationPrivateMailboxModalTitle',
  error: HOME,
});
export const MilitaryAddressModal = createModal('MilitaryAddress', {
  title: 'addressValidationMilitaryAddressModalTitle',
  error: HOME,
});

const InvalidAddressModal = createModal('GenericInvalidAddress', {
  title: 'invalidAddressModalHeader',
  error: GENERIC,
  warning: GENERIC,
});
/** Without a usable suggestion there is nothing to go on with. */
export const GenericInvalidAddressModal = (props: AddressValidationModalProps) => (
  <InvalidAddressModal {...props} isBlocking />
);

interface AddressValidationBaseModalProps extends AddressValidationModalProps {
  analyticsIdentifier: string;
}

/** Tells what is wrong with an address. */
export function AddressValidationBaseModal(props: AddressValidationBaseModalProps) {
  // The dialog's own props are taken out here so that rest holds just what SpeedBumpModal should
  // receive. The defaults apply to undefined only, and a dialog that isn't told to be visible
  // stays hidden.
  const {
    analyticsIdentifier,
    isBlocking,
    errorTitle,
    errorSubtitle,
    warningTitle,
    warningSubtitle,
    onBackToEdit,
    onContinue,
    continueText = templateTs1('addressValidationModalContinue'),
    backToEditText = templateTs1('addressValidationModalBackToEdit'),
    isVisible = false,
    testID = 'address-validation',
    ...rest
  } = props;
  // An unset isBlocking counts as a warning, so for CMRAAddress the prefix becomes
  // AddressValidationWarningModal-CMRAAddress.
  const prefix = `AddressValidation${isBlocking ? 'Error' : 'Warning'}Modal-${analyticsIdentifier}`;
  const look: Partial<SpeedBumpModalProps> = isBlocking
    ? {
        icon: 'CardLostStolen',
        header: errorTitle,
        subheader: errorSubtitle,
        primaryButton: backToEditText,
        primaryButtonAnalytics: [`${prefix}-EditAddressButton`],
        onPrimaryPress: onBackToEdit,
      }
    : {
        icon: 'AccountSupport',
        header: warningTitle,
        subheader: warningSubtitle,
        primaryButton: continueText,
        primaryButtonAnalytics: [`${prefix}-UseThisAddressButton`],
        onPrimaryPress: onContinue,
        secondaryButton: backToEditText,
        secondaryButtonAnalytics: [`${prefix}-EditAddressButton`],
        onSecondaryPress: onBackToEdit,
      };
  // Order matters: rest follows the look, so a caller can replace the icon or a button, while
  // isVisible and testID come last with their defaults applied. Closing the dialog counts as going
  // back to edit.
  return (
    <SpeedBumpModal
      {...look}
      onClosePress={onBackToEdit}
      closeButtonAnalytics={[`${prefix}-CloseButton`]}
      {...rest}
      isVisible={isVisible}
      testID={testID}
    />
  );
}
