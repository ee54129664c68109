import { Box, type BoxProps } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';
import type { SmallCellProps } from './baseCells';
import { CellTemplate } from './CellTemplate';
import { cellLine } from './CellText';

type IconCellProps = Pick<
  SmallCellProps,
  | 'leftColumnPrimaryLabel'
  | 'leftColumnSecondaryLabel'
  | 'leftColumnTertiaryLabel'
  | 'LeftColumnPrimary'
  | 'LeftColumnSecondary'
  | 'LeftColumnTertiary'
  | 'multilinePrimaryLabel'
  | 'multilineSecondaryLabel'
  | 'disabled'
  | 'italicized'
  | 'skeleton'
  | 'onPress'
  | 'analytics'
  | 'testID'
> & {
  iconName: IconName;
  color?: ColorKey;
  size?: IconSize;
  iconLayoutProps?: BoxProps;
};

/** A low cell that ends in an icon. */
export function IconCell(props: IconCellProps) {
  const {
    iconName,
    color = 'contentPrimary',
    size = 'default',
    iconLayoutProps,
    onPress,
    analytics,
    disabled,
    testID,
    multilineSecondaryLabel,
    LeftColumnPrimary,
    leftColumnPrimaryLabel,
    multilinePrimaryLabel,
    LeftColumnSecondary,
    leftColumnSecondaryLabel,
    LeftColumnTertiary,
    leftColumnTertiaryLabel,
  } = props;
  const secondary = { variant: 'secondary', multiLine: multilineSecondaryLabel } as const;
  return (
    <CellTemplate
      variant="xs"
      onPress={onPress}
      analytics={analytics}
      disabled={disabled}
      testID={testID}
      LeftColumnPrimary={
        LeftColumnPrimary ??
        cellLine(props, 'left-col-1', {
          label: leftColumnPrimaryLabel,
          variant: 'primary',
          multiLine: multilinePrimaryLabel,
        })
      }
      LeftColumnSecondary={
        LeftColumnSecondary ??
        cellLine(props, 'left-col-2', {
          ...secondary,
          label: leftColumnSecondaryLabel,
          placeholderWidth: '35%',
        })
      }
      LeftColumnTertiary={
        LeftColumnTertiary ??
        cellLine(props, 'left-col-3', { ...secondary, label: leftColumnTertiaryLabel })
      }
      RightmostColumn={
        <Box justifyContent="center" {...iconLayoutProps}>
          <VANTUIcon name={iconName} color={color} size={size} testID="icon-cell-icon" />
        </Box>
      }
    />
  );
}
