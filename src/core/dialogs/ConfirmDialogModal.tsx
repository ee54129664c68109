/*
 * Adapts `ConfirmDialog` for callers that have a header and up to two paragraphs, and supplies
 * labels and test ids for the buttons.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

export interface ConfirmDialogModalProps
  extends Omit<
    ConfirmDialogProps,
    'visible' | 'title' | 'body' | 'confirmButtonTestID' | 'cancelButtonTestID'
  > {
  isVisible: boolean;
  header?: string;
  primaryBody?: string;
  /**
   * Joined to the first by a line break: `A` and `B` give `A\nB`; if this is empty or absent, the
   * body is just `A`.
   */
  secondaryBody?: string;
  testID: string;
}

/** A `ConfirmDialog` whose body may have two paragraphs. */
export function ConfirmDialogModal(props: ConfirmDialogModalProps) {
  // An empty label is kept, as only an absent one gets the default.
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
