/*
 * Draws a filter pill from two parts: `PillFrame` animates outline, shadow and scale, and `Pill`
 * fills it with a background, the pressable content and an optional node on the right. The frame
 * hands its `pressEvents` down through a render function, so touching the inner container scales
 * the outer box. Whether the pill is active is up to the caller; nothing here changes it.
 */
import { isValidElement, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { sayPressed } from '../../accessibility/sayPressed';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { Box, type BoxProps } from '../../atoms/Box';
import { PressableContainer } from '../../atoms/PressableContainer';
import { Text } from '../../atoms/Text';
import { ANIMATION_DURATIONS, CARD_SCALE, PRESSED_CARD_SCALE } from '../../motion/motions';
import { useGlide } from '../../motion/useGlide';
import { usePressProgress } from '../../motion/usePressProgress';
import { useE2ETest } from '../../provider/E2ETestProvider';
import type { ColorKey } from '../../theme/colors';
import { OWN_COLORS, WEB_STYLES } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { GradientBox } from '../GradientBox';

/**
 * Also the height of a `Pill` that is given none.
 */
export const FILTER_PILL_HEIGHT = 40;

export interface PillProps extends Omit<BoxProps, 'children' | 'style'> {
  text: string;
  leftNode?: ReactNode;
  /** How an active pill is let go of: a mark, or a button of its own. */
  rightNode?: ReactNode;
  isActive?: boolean;
  onPress?: () => void;
  analytics?: AnalyticsPair;
  height?: number;
  /**
   * This and `enableShadow` are passed on untouched, so leaving them out means `true`, the default
   * in `PillFrame`.
   */
  enableAnimation?: boolean;
  enableShadow?: boolean;
  /**
   * Fills the pill while it is active; an inactive one shows a gradient instead.
   */
  activeBgColor?: ColorKey;
}

/**
 * Lies behind the content without taking up room, which is why it has to be drawn before the
 * pressable. The radius is half the default height of 40, so the ends are fully round.
 */
const background = { borderRadius: 20, style: StyleSheet.absoluteFill };

/** A filter that is on or off. */
export function Pill(props: PillProps) {
  const {
    text,
    leftNode,
    rightNode,
    isActive = false,
    onPress,
    analytics,
    testID,
    height = FILTER_PILL_HEIGHT,
    enableAnimation,
    enableShadow,
    activeBgColor = 'backgroundTertiary',
    ...box
  } = props;
  // The props not picked out above are sorted by name: `paddingLeft` goes to the pressable, where
  // it widens the area that takes the press, and `marginRight` goes to the frame.
  const entries = Object.entries(box);
  // Spread after the pressable's own `paddingHorizontal`, so the caller's value for it wins.
  const paddings = Object.fromEntries(entries.filter(isPadding));
  const outer = Object.fromEntries(entries.filter((entry) => !isPadding(entry)));
  // An inactive pill drops the right node, whatever was passed.
  const mark = isActive ? rightNode : null;
  // A node with its own `onPress` is drawn beside the pressable, so that one button doesn't sit
  // inside another and each gets its own presses. Any other node goes inside and belongs to the
  // pill's press area.
  const hasOwnButton = isButton(mark);
  return (
    <PillFrame
      isActive={isActive}
      enableAnimation={enableAnimation}
      enableShadow={enableShadow}
      height={height}
      {...outer}
    >
      {(pressEvents) => (
        <>
          {isActive ? (
            <Box {...background} backgroundColor={activeBgColor} />
          ) : (
            <GradientBox {...background} colors="pillInactive" />
          )}
          <PressableContainer
            {...pressEvents}
            {...sayPressed(isActive)}
            onPress={onPress}
            analytics={analytics}
            testID={testID}
            flexDirection="row"
            alignItems="center"
            gap="xs"
            height="100%"
            paddingHorizontal="s"
            {...paddings}
          >
            {leftNode}
            <Text
              variant="title-xs-medium"
              color={isActive ? 'contentPrimary' : 'contentSecondary'}
            >
              {text}
            </Text>
            {hasOwnButton ? null : mark}
          </PressableContainer>
          {hasOwnButton ? mark : null}
        </>
      )}
    </PillFrame>
  );
}

const isPadding = ([key]: [string, unknown]) => key.startsWith('padding');

/**
 * Looks at the element's own props only: a button wrapped in a plain `Box` counts as a mark, and
 * so does a string.
 */
const isButton = (node: ReactNode) =>
  isValidElement<{ onPress?: unknown }>(node) && Boolean(node.props.onPress);

type PressEvents = ReturnType<typeof usePressProgress>['pressEvents'];

interface PillFrameProps extends Omit<BoxProps, 'children' | 'style'> {
  isActive: boolean;
  enableAnimation?: boolean;
  enableShadow?: boolean;
  /**
   * Must spread the handlers on the child that takes the touches, as the frame attaches them to
   * nothing itself.
   */
  children: (pressEvents: PressEvents) => ReactNode;
}

/**
 * Lets `Box` take animated values in its style. It is made once, outside the component, because a
 * new component type on each render would remount everything inside.
 */
const AnimatedBox = Animated.createAnimatedComponent(Box);

/** The rounded outline of a pill, which gives way under the finger and lights up when active. */
function PillFrame(props: PillFrameProps) {
  const { isActive, enableAnimation = true, enableShadow = true, children, ...box } = props;
  const { colors, styles } = useDesignTheme();
  const { isUnitTest } = useE2ETest();
  // Under unit tests nothing moves, even if the caller asks for animation.
  const isMoving = enableAnimation && !isUnitTest;
  const { progress, pressEvents } = usePressProgress({ disabled: !isMoving });
  // Heads for 1 when active and 0 when not; border and shadow both read this one value, so they
  // change together.
  const transition = useGlide(isActive ? 1 : 0, {
    durationMs: isMoving ? ANIMATION_DURATIONS.fast : 0,
  });
  // Maps the glide to a number between two ends: `blend(0, 4)` gives 2 halfway.
  const blend = (inactive: number, active = 0) =>
    transition.interpolate({ inputRange: [0, 1], outputRange: [inactive, active] });

  // Later entries of the style list win where they set the same property, so the blended elevation
  // and opacity must follow the shadow styles. At 0 both are zero, which leaves an inactive pill
  // without that shadow.
  return (
    <AnimatedBox
      alignSelf="flex-start"
      flexDirection="row"
      alignItems="center"
      borderRadius={24}
      borderWidth={1}
      {...(enableShadow && styles.shadow)}
      {...box}
      style={[
        isActive && OWN_COLORS,
        enableShadow && isActive && WEB_STYLES.styles.shadow,
        enableShadow && {
          elevation: blend(0, styles.shadow.elevation),
          shadowOpacity: blend(0, styles.shadow.shadowOpacity),
        },
        {
          borderColor: transition.interpolate({
            inputRange: [0, 1],
            outputRange: [colors.borderPrimary, colors.borderFocus],
          }),
          transform: [
            {
              scale: progress.interpolate({
                inputRange: [0, 1],
                outputRange: [CARD_SCALE, PRESSED_CARD_SCALE],
              }),
            },
          ],
        },
      ]}
    >
      {children(pressEvents)}
    </AnimatedBox>
  );
}
