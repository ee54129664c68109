/*
 * Fills a confirm dialog with the three ways out of a paused tour: the close button goes on with
 * it, the primary button puts it off, and the secondary one declines the rest. Texts that are left
 * out come from the kit's strings. The dialog decides nothing itself; whoever renders it must hide
 * it and act on the tour in the handlers.
 */
import { Button } from '../../molecules/button/Button';
import { getKitString } from '../../strings/getKitString';
import { ModallessConfirmDialog } from '../dialog/ModallessConfirmDialog';

interface PopoverDialogProps {
  header?: string;
  subheader?: string;
  primaryButtonText?: string;
  /** An empty text leaves the button out. */
  secondaryButtonText?: string;
  /** Goes on with the tour. */
  onCloseButton: () => void;
  /** Puts the tour off. */
  onPrimaryPress: () => void;
  /** Declines the rest of the tour. */
  onSecondaryPress: () => void;
  /**
   * Disables the primary button alone; the close button has no such switch, so the tour can still
   * be resumed.
   */
  primaryButtonDisabled?: boolean;
  secondaryButtonDisabled?: boolean;
  testID: string;
}

/** Asks whoever presses beside a popover what is to become of the tour. */
export function PopoverDialog(props: PopoverDialogProps) {
  // Defaults replace only undefined. An empty secondaryButtonText therefore stays empty and
  // removes its button, while leaving it out gives the usual text.
  const {
    header = getKitString('popoverDialogContinueLater'),
    subheader = '',
    primaryButtonText = getKitString('popoverDialogContinueButton'),
    secondaryButtonText = getKitString('popoverDialogDoneButton'),
    testID,
  } = props;
  return (
    <ModallessConfirmDialog
      title={header}
      body={subheader}
      icon="GenericWarningCircle"
      onCloseButton={props.onCloseButton}
      closeButtonAnalytics={['PopOverTourResumeNow']}
      testID={`${testID}-modal`}
      buttons={
        <>
          <Button
            variant="primary"
            analytics={['PopOverTourCompleteLater']}
            disabled={props.primaryButtonDisabled}
            onPress={props.onPrimaryPress}
            testID={`${testID}-modal-primary-button`}
          >
            {primaryButtonText}
          </Button>
          {secondaryButtonText ? (
            <Button
              variant="secondary"
              analytics={['PopOverTourNoImDone']}
              disabled={props.secondaryButtonDisabled}
              onPress={props.onSecondaryPress}
              testID={`${testID}-modal-secondary-button`}
            >
              {secondaryButtonText}
            </Button>
          ) : null}
        </>
      }
    />
  );
}
