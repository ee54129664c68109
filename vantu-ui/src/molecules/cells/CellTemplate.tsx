import type { ReactNode } from 'react';
import type { PressableStateCallbackType } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { CellChevron } from '../../atoms/CellChevron';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { useHapticLightPressHandler } from '../../haptics/hapticHooks';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import type { ColorKey } from '../../theme/colors';
import type { CELLS } from '../../theme/lists';
import { useDesignTheme } from '../../theme/useDesignTheme';

export type CellSize = Exclude<keyof typeof CELLS.cellSize, 'defaults'>;

export type CellTemplateProps = Omit<PressableContainerProps, 'children' | 'style'> & {
  variant?: CellSize;
  /** Left out on an enlarged page where anything stands on the right: words and amounts need its room. */
  LeftmostColumn?: ReactNode;
  leftmostColumnLayoutProps?: BoxProps;
  /** The customer presses what stands there, so it is never left out. */
  hasLeftmostControl?: boolean;
  LeftColumnPrimary?: ReactNode;
  LeftColumnSecondary?: ReactNode;
  LeftColumnTertiary?: ReactNode;
  RightColumnPrimary?: ReactNode;
  RightColumnSecondary?: ReactNode;
  RightColumnTertiary?: ReactNode;
  RightmostColumn?: ReactNode;
  rightmostColumnLayoutProps?: BoxProps;
  /**
   * Shares out each line by itself: the left text takes what the right one leaves, and the right one
   * goes below where it would leave no room for a word. On an enlarged page every cell does.
   */
  isLineByLine?: boolean;
  chevron?: boolean;
  chevronColor?: ColorKey;
  borderBottom?: boolean;
  borderBottomColor?: ColorKey;
  hapticFeedback?: boolean;
};

/** At least as wide as a long word, in the type of the first line and of those below it. */
const WORD = 100;
const SMALL_WORD = 80;

/** What ends the row goes below where it would leave no room for a word. */
const WRAPPED = { flexWrap: 'wrap', justifyContent: 'flex-end' } as const;

/** The frame under every cell. What its columns hold comes in as nodes. */
export function CellTemplate(props: CellTemplateProps) {
  const isEnlarged = useIsEnlarged();
  const {
    variant = 'small',
    LeftmostColumn,
    leftmostColumnLayoutProps,
    hasLeftmostControl,
    LeftColumnPrimary,
    LeftColumnSecondary,
    LeftColumnTertiary,
    RightColumnPrimary,
    RightColumnSecondary,
    RightColumnTertiary,
    RightmostColumn,
    rightmostColumnLayoutProps,
    isLineByLine = isEnlarged,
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
  const needsRoom = isEnlarged && Boolean(RightmostColumn || RightColumnPrimary);
  const hasRoomForPicture = !needsRoom && !(isEnlarged && chevron);
  const columns = isLineByLine ? (
    <Box flexGrow={1} flexShrink={1} flexBasis={needsRoom ? SMALL_WORD : 0} gap="xtiny">
      <Line
        left={LeftColumnPrimary}
        leastWidth={WORD}
        right={RightColumnPrimary}
        alignItems={alignItems}
      />
      <Line left={LeftColumnSecondary} right={RightColumnSecondary} alignItems={alignItems} />
      <Line left={LeftColumnTertiary} right={RightColumnTertiary} alignItems={alignItems} />
    </Box>
  ) : (
    <>
      <Box flex={1} gap="xtiny">
        {LeftColumnPrimary}
        {LeftColumnSecondary}
        {LeftColumnTertiary}
      </Box>
      {RightColumnPrimary || RightColumnSecondary || RightColumnTertiary ? (
        <Box alignItems="flex-end" gap="xtiny" maxWidth="60%">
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
      <Box flexDirection="row" alignItems={alignItems} gap="s" {...(needsRoom && WRAPPED)}>
        {LeftmostColumn && (hasLeftmostControl || hasRoomForPicture) ? (
          <Box {...leftmostColumnLayoutProps}>{LeftmostColumn}</Box>
        ) : null}
        {columns}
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

type LineProps = {
  left: ReactNode;
  leastWidth?: number;
  right: ReactNode;
  alignItems: BoxProps['alignItems'];
};

const Line = ({ left, leastWidth = SMALL_WORD, right, alignItems }: LineProps) =>
  left || right ? (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="flex-end"
      alignItems={alignItems}
      columnGap="s"
    >
      <Box flexGrow={1} flexShrink={1} flexBasis={leastWidth}>
        {left}
      </Box>
      {right ? <Box maxWidth="100%">{right}</Box> : null}
    </Box>
  ) : null;

const fadeWhilePressed = ({ pressed }: PressableStateCallbackType) =>
  pressed ? { opacity: 0.6 } : undefined;
