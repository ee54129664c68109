/*
 * Wraps the kit's confirm dialog with a fixed pair of buttons and decides what a request to close
 * it does. `ConfirmDialogModal` sits on top: it fills in default labels, joins two paragraphs into
 * one body and derives the buttons' test ids, then hands the rest down. Neither holds state, so
 * hiding the dialog after a press is up to the caller's handlers.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  type ConfirmDialogProps as BaseProps,
  ConfirmDialog as KitConfirmDialog,
} from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { templateTs1 } from '@/core/strings/templateTs1';

export interface ConfirmDialogProps
  extends Pick<
    BaseProps,
    | 'visible'
    | 'title'
    | 'body'
    | 'icon'
    | 'product'
    | 'onCloseButton'
    | 'onRequestClose'
    | 'closeButtonAnalytics'
    | 'testID'
  > {
  confirmButtonText?: string;
  onConfirmPress?: () => void;
  confirmButtonLoading?: boolean;
  confirmButtonDisabled?: boolean;
  confirmButtonAnalytics?: AnalyticsPair;
  /**
   * An empty string falls back to `dialog-confirm-button` too.
   */
  confirmButtonTestID?: string;
  cancelButtonText?: string;
  /** Without it there is no cancel button. */
  onCancelPress?: () => void;
  /**
   * Besides its effect on the button, loading or disabled keeps a close request from running
   * `onCancelPress`.
   */
  cancelButtonLoading?: boolean;
  cancelButtonDisabled?: boolean;
  cancelButtonAnalytics?: AnalyticsPair;
  cancelButtonTestID?: string;
}

/** A dialog with a button that goes on and, as a rule, one that doesn't. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { product = 'Brand', onCancelPress } = props;
  const color = getProductButtonColor(product);
  // A button with words of its own may do more than leave things as they are.
  const canCancel =
    props.cancelButtonText === templateTs1('cancel') &&
    !props.cancelButtonDisabled &&
    !props.cancelButtonLoading;
  // A close request gets the first handler there is: `onRequestClose`, then `onCloseButton`, then
  // `onCancelPress`, the last under the condition above. With the label `Cancel` and just
  // `onCancelPress`, the request cancels; with the label `Leave` it is given no handler, as that
  // button may change something.
  return (
    <KitConfirmDialog
      visible={props.visible}
      title={props.title}
      body={props.body}
      icon={props.icon}
      product={product}
      onCloseButton={props.onCloseButton}
      onRequestClose={
        props.onRequestClose ?? props.onCloseButton ?? (canCancel ? onCancelPress : undefined)
      }
      closeButtonAnalytics={props.closeButtonAnalytics}
      testID={props.testID}
      buttons={
        <>
          <Button
            color={color}
            onPress={props.onConfirmPress}
            loading={props.confirmButtonLoading}
            disabled={props.confirmButtonDisabled}
            analytics={props.confirmButtonAnalytics ?? ['ConfirmButton']}
            testID={props.confirmButtonTestID || 'dialog-confirm-button'}
          >
            {props.confirmButtonText}
          </Button>
          {onCancelPress ? (
            <Button
              variant="tertiary"
              color={color}
              onPress={onCancelPress}
              loading={props.cancelButtonLoading}
              disabled={props.cancelButtonDisabled}
              analytics={props.cancelButtonAnalytics ?? ['CancelButton']}
              testID={props.cancelButtonTestID || 'dialog-cancel-button'}
            >
              {props.cancelButtonText}
            </Button>
          ) : null}
        </>
      }
    />
  );
}

interface ConfirmDialogModalProps
  extends Omit<
    ConfirmDialogProps,
    'visible' | 'title' | 'body' | 'confirmButtonTestID' | 'cancelButtonTestID'
  > {
  isVisible: boolean;
  header?: string;
  primaryBody?: string;
  secondaryBody?: string;
  /**
   * Prefix for the buttons' ids: `leave` gives `leave-confirm-button` and `leave-cancel-button`.
   */
  testID: string;
}

/** A `ConfirmDialog` whose body may have two paragraphs. */
export function ConfirmDialogModal(props: ConfirmDialogModalProps) {
  // What is left in `dialog` is spread first, so the props written after it win. The default
  // labels are filled in before `ConfirmDialog` compares the cancel label, so a dialog without a
  // label of its own passes that comparison.
  const { isVisible, header, primaryBody = '', secondaryBody, testID, ...dialog } = props;
  return (
    <ConfirmDialog
      {...dialog}
      visible={isVisible}
      title={header}
      body={secondaryBody ? `${primaryBody}\n${secondaryBody}` : primaryBody}
      confirmButtonText={dialog.confirmButtonText ?? templateTs1('confirm')}
      cancelButtonText={dialog.cancelButtonText ?? templateTs1('cancel')}
      testID={testID}
      confirmButtonTestID={`${testID}-confirm-button`}
      cancelButtonTestID={`${testID}-cancel-button`}
    />
  );
}
