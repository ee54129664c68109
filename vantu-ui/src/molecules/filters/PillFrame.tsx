/*
 * Draws the outline around a pill's content and animates it from two separate values: `progress`
 * follows the finger and sets the scale, while `transition` follows `isActive` and sets border and
 * shadow. The content is a function that receives `pressEvents`, and the scale can react only if
 * it attaches them to what is pressed.
 */
import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { ANIMATION_DURATIONS, CARD_SCALE, PRESSED_CARD_SCALE } from '../../motion/pressMotion';
import { useGlide } from '../../motion/useGlide';
import { useE2ETest } from '../../provider/E2ETestProvider';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { WEB_STYLES } from '../../theme/webStyles';
import { usePressProgress } from '../cards/usePressProgress';

/**
 * Derived from the hook, so a change to its handlers reaches the type of `children` too.
 */
type PressEvents = ReturnType<typeof usePressProgress>['pressEvents'];

interface PillFrameProps extends Omit<BoxProps, 'children' | 'style'> {
  isActive: boolean;
  enableAnimation?: boolean;
  enableShadow?: boolean;
  children: (pressEvents: PressEvents) => ReactNode;
}

/**
 * Kept at module level: made during a render, it would be a new type each time and the content
 * would lose its state.
 */
const AnimatedBox = Animated.createAnimatedComponent(Box);

/** The rounded outline of a pill, which gives way under the finger and lights up when active. */
export function PillFrame(props: PillFrameProps) {
  const { isActive, enableAnimation = true, enableShadow = true, children, ...box } = props;
  const { colors, styles } = useDesignTheme();
  const { isUnitTest } = useE2ETest();
  // One switch for both movements: it disables the press progress and sets the glide's duration to
  // 0.
  const isMoving = enableAnimation && !isUnitTest;
  const { progress, pressEvents } = usePressProgress({ disabled: !isMoving });
  const transition = useGlide(isActive ? 1 : 0, {
    durationMs: isMoving ? ANIMATION_DURATIONS.fast : 0,
  });
  // The active end defaults to 0. With `blend(0, 0.2)` a quarter of the way gives 0.05.
  const blend = (inactive: number, active = 0) =>
    transition.interpolate({ inputRange: [0, 1], outputRange: [inactive, active] });

  // `box` comes after the defaults, so callers can change alignment, radius or border width.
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
