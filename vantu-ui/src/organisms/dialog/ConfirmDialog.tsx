import { ConfirmDialogContent, type ConfirmDialogContentProps } from './ConfirmDialogContent';
import { Dialog, type DialogProps } from './Dialog';

export type ConfirmDialogProps = Omit<DialogProps, 'children' | 'accessibilityLabel'> &
  ConfirmDialogContentProps;

/** A dialog that asks something: title, body and buttons. */
export function ConfirmDialog(props: ConfirmDialogProps) {
  const { title, titleVariant, body, buttons, showGapBetweenButtons, ...dialog } = props;
  const content = { title, titleVariant, body, buttons, showGapBetweenButtons };
  return (
    <Dialog {...dialog} accessibilityLabel={title}>
      <ConfirmDialogContent {...content} testID={dialog.testID} />
    </Dialog>
  );
}
