import { DialogLayer } from '../../overlay/DialogLayer';
import { DialogCard, type DialogCardProps } from './DialogCard';

export interface DialogProps extends DialogCardProps {
  visible: boolean;
  /** What the dialog is about, for the screen reader. */
  accessibilityLabel?: string;
  /** Of two dialogs on a phone the one with the higher number lies above. */
  zIndex?: number;
}

/** A card over the shaded screen. The back button or the Escape key works as its close cross. */
export function Dialog({ visible, accessibilityLabel, zIndex, ...card }: DialogProps) {
  return (
    <DialogLayer
      visible={visible}
      onRequestClose={card.onCloseButton}
      accessibilityLabel={accessibilityLabel}
      zIndex={zIndex}
      testID={card.testID}
    >
      <DialogCard {...card} />
    </DialogLayer>
  );
}
