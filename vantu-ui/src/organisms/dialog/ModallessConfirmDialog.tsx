import { ConfirmDialogContent, type ConfirmDialogContentProps } from './ConfirmDialogContent';
import { DialogCard, type DialogCardProps } from './DialogCard';

export type ModallessConfirmDialogProps = Omit<DialogCardProps, 'children'> &
  ConfirmDialogContentProps;

/** The card of a `ConfirmDialog` drawn in place, for overlays that bring a layer of their own. */
export function ModallessConfirmDialog(props: ModallessConfirmDialogProps) {
  const { title, titleVariant, body, buttons, showGapBetweenButtons, ...card } = props;
  const content = { title, titleVariant, body, buttons, showGapBetweenButtons };
  return (
    <DialogCard {...card}>
      <ConfirmDialogContent {...content} testID={card.testID} />
    </DialogCard>
  );
}
