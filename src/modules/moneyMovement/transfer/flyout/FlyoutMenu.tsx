import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { FlyoutBox, type FlyoutBoxProps } from './FlyoutBox';
import { OutsidePressPortal } from './OutsidePressPortal';

interface FlyoutMenuProps extends FlyoutBoxProps {
  show: boolean;
  accessibilityLabel: string;
  onDismiss: () => void;
}

/** A menu over the screen, until a choice or a press beside it closes it. */
export function FlyoutMenu({
  show,
  accessibilityLabel,
  onDismiss,
  right = 0,
  ...box
}: FlyoutMenuProps) {
  const { layoutMarginHorizontal } = useThemedWindowDimensions();
  if (!show) return null;
  return (
    <OutsidePressPortal accessibilityLabel={accessibilityLabel} onOutsidePress={onDismiss}>
      <FlyoutBox testID="flyout-menu" {...box} right={layoutMarginHorizontal + right} />
    </OutsidePressPortal>
  );
}
