import { isValidElement, type ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { STYLES, WEB_STYLES } from 'vantu-ui/theme/styles';
import { FlyoutItem } from './FlyoutItem';
import { childrenOfType, FlyoutSection } from './FlyoutSection';
import { OutsidePressPortal } from './OutsidePressPortal';

interface FlyoutBoxProps {
  /** Points from the top and the right edge of the screen. */
  top?: number;
  right?: number;
  width?: number;
  minHeight?: number;
  zIndex?: number;
  testID?: string;
  children?: ReactNode;
}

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

const { shadow } = STYLES.styles;

/** The surface of a menu, a line between its rows. */
export function FlyoutBox({ children, ...place }: FlyoutBoxProps) {
  const rows = childrenOfType(children, 'FlyoutBox', { FlyoutItem, FlyoutSection });
  return (
    <Box position="absolute" {...place} {...shadow} style={WEB_STYLES.styles.shadow}>
      <Box
        overflow="hidden"
        elevation={shadow.elevation}
        borderRadius={12}
        borderWidth={1}
        borderColor="borderTertiary"
        backgroundColor="backgroundTertiary"
      >
        {rows.map((row, index) => (
          <Box
            key={isValidElement(row) ? row.key : index}
            borderBottomWidth={index < rows.length - 1 ? 1 : 0}
            borderColor="borderTertiary"
            paddingHorizontal={isValidElement(row) && row.type === FlyoutItem ? 's' : undefined}
          >
            {row}
          </Box>
        ))}
      </Box>
    </Box>
  );
}
