/*
 * Renders an address problem as a SpeedBumpModal in one of two looks. isBlocking decides between
 * an error, whose only button leads back to editing, and a warning, which also offers to continue.
 * The same flag goes into the analytics names, so both looks can be told apart in events.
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
   * Called from the warning look's primary button only.
   */
  onContinue?: () => void;
}

interface AddressValidationBaseModalProps extends AddressValidationModalProps {
  analyticsIdentifier: string;
}

/** Tells what is wrong with an address. */
export function AddressValidationBaseModal(props: AddressValidationBaseModalProps) {
  // Peels off the props that SpeedBumpModal shouldn't get, in steps; what is left at the end is
  // rest.
  const { analyticsIdentifier, isBlocking, errorTitle, errorSubtitle, ...others } = props;
  const { warningTitle, warningSubtitle, onBackToEdit, onContinue, ...texts } = others;
  const {
    continueText = templateTs1('addressValidationModalContinue'),
    backToEditText = templateTs1('addressValidationModalBackToEdit'),
    isVisible = false,
    testID = 'address-validation',
    ...rest
  } = texts;
  // For POBox with isBlocking set this gives AddressValidationErrorModal-POBox, to which each
  // button adds its own ending.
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
  // Later props win: rest can replace parts of the look or the close handler, but not isVisible or
  // testID, which were taken out of it above.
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
