import type { ReactNode } from 'react';
import type { PressableStateCallbackType } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { CellChevron } from '../../atoms/CellChevron';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { useHapticLightPressHandler } from '../../haptics/hapticHooks';
import type { ColorKey } from '../../theme/colors';
import type { CELLS } from '../../theme/lists';
import { useDesignTheme } from '../../theme/useDesignTheme';

export type CellSize = Exclude<keyof typeof CELLS.cellSize, 'defaults'>;

export type CellTemplateProps = Omit<PressableContainerProps, 'children' | 'style'> & {
  variant?: CellSize;
  LeftmostColumn?: ReactNode;
  leftmostColumnLayoutProps?: BoxProps;
  LeftColumnPrimary?: ReactNode;
  LeftColumnSecondary?: ReactNode;
  LeftColumnTertiary?: ReactNode;
  RightColumnPrimary?: ReactNode;
  RightColumnSecondary?: ReactNode;
  RightColumnTertiary?: ReactNode;
  RightmostColumn?: ReactNode;
  rightmostColumnLayoutProps?: BoxProps;
  /** Lets the right column go below the left one where it would leave no room for a word. */
  wrapsColumns?: boolean;
  chevron?: boolean;
  chevronColor?: ColorKey;
  borderBottom?: boolean;
  borderBottomColor?: ColorKey;
  hapticFeedback?: boolean;
};

/** At least as wide as a long word. */
const WRAPPED_LEFT = { flexGrow: 1, flexBasis: 110 } as const;

/** The frame under every cell. What its columns hold comes in as nodes. */
export function CellTemplate(props: CellTemplateProps) {
  const {
    variant = 'small',
    LeftmostColumn,
    leftmostColumnLayoutProps,
    LeftColumnPrimary,
    LeftColumnSecondary,
    LeftColumnTertiary,
    RightColumnPrimary,
    RightColumnSecondary,
    RightColumnTertiary,
    RightmostColumn,
    rightmostColumnLayoutProps,
    wrapsColumns = false,
    chevron = false,
    chevronColor,
    borderBottom = false,
    borderBottomColor = 'borderSecondary',
    hapticFeedback = false,
    alignItems = 'center',
    onPress,
    accessible = Boolean(onPress),
    testID,
    ...rest
  } = props;
  const { cellSize } = useDesignTheme();
  const press = useHapticLightPressHandler(hapticFeedback, onPress);
  const columns = (
    <>
      <Box {...(wrapsColumns ? WRAPPED_LEFT : { flex: 1 })} gap="xtiny">
        {LeftColumnPrimary}
        {LeftColumnSecondary}
        {LeftColumnTertiary}
      </Box>
      {RightColumnPrimary || RightColumnSecondary || RightColumnTertiary ? (
        <Box alignItems="flex-end" gap="xtiny" maxWidth={wrapsColumns ? '100%' : '60%'}>
          {RightColumnPrimary}
          {RightColumnSecondary}
          {RightColumnTertiary}
        </Box>
      ) : null}
    </>
  );
  return (
    <PressableContainer
      {...cellSize.defaults}
      {...cellSize[variant]}
      justifyContent="center"
      borderBottomWidth={borderBottom ? 1 : undefined}
      borderBottomColor={borderBottom ? borderBottomColor : undefined}
      {...rest}
      accessible={accessible}
      style={fadeWhilePressed}
      onPress={onPress ? press : undefined}
      testID={testID}
    >
      <Box flexDirection="row" alignItems={alignItems} gap="s">
        {LeftmostColumn ? <Box {...leftmostColumnLayoutProps}>{LeftmostColumn}</Box> : null}
        {wrapsColumns ? (
          <Box
            flex={1}
            flexDirection="row"
            flexWrap="wrap"
            justifyContent="flex-end"
            alignItems={alignItems}
            columnGap="s"
          >
            {columns}
          </Box>
        ) : (
          columns
        )}
        {RightmostColumn ? <Box {...rightmostColumnLayoutProps}>{RightmostColumn}</Box> : null}
        {chevron ? (
          <Box alignSelf="center">
            <CellChevron chevronColor={chevronColor} testID={testID} />
          </Box>
        ) : null}
      </Box>
    </PressableContainer>
  );
}

const fadeWhilePressed = ({ pressed }: PressableStateCallbackType) =>
  pressed ? { opacity: 0.6 } : undefined;
