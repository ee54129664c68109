/*
 * Draws a card's pressable surface and picks its answer to a press: shrink, change colour, or do
 * nothing special. The animated variants get a progress value from usePressProgress, 0 at rest and
 * 1 pressed, and turn it into styles. They spread the hook's press events after the caller's
 * props, so handlers of the same name come from the hook, which is given the full props.
 */
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { CARD_SCALE, PRESSED_CARD_SCALE } from '../../motion/motions';
import { usePressProgress } from '../../motion/usePressProgress';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';

export type CardSurfaceProps = Omit<PressableContainerProps, 'style' | 'backgroundColor'> & {
  backgroundColor?: ColorKey;
  style?: StyleProp<ViewStyle>;
};

export type CardPressableBoxProps = CardSurfaceProps & {
  /** How the card answers a press. */
  animation?: 'none' | 'scale' | 'background';
  /** What the "background" animation turns the card into. */
  animationColor?: ColorKey;
};

export function CardPressableBox(props: CardPressableBoxProps) {
  // The colour is taken out here, so that neither the plain box nor the scaling one is handed a
  // prop it doesn't declare.
  const { animation, animationColor, ...rest } = props;
  if (animation === 'scale') return <CardPressableBoxScaleAnimated {...rest} />;
  if (animation === 'background') {
    return <CardPressableBoxBgAnimated {...rest} animationColor={animationColor} />;
  }
  return <PressableContainer {...rest} />;
}

/** The pressable box of the kit, with a style that can move. */
const AnimatedPressable = Animated.createAnimatedComponent(PressableContainer);

/** Shrinks onto the page while it is pressed, and so loses its shadow. */
function CardPressableBoxScaleAnimated(props: CardSurfaceProps) {
  const { elevation, shadowOpacity, style, ...rest } = props;
  const { progress, pressEvents } = usePressProgress(props);
  const move = (atRest: number, pressed: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [atRest, pressed] });
  // With an elevation of 4, half a press gives 2 and a full one 0. Anything but a number can't be
  // interpolated and sets no value here.
  const fadeOut = (atRest: unknown) => (typeof atRest === 'number' ? move(atRest, 0) : undefined);
  return (
    <AnimatedPressable
      {...rest}
      {...pressEvents}
      style={[
        style,
        {
          elevation: fadeOut(elevation),
          shadowOpacity: fadeOut(shadowOpacity),
          transform: [{ scale: move(CARD_SCALE, PRESSED_CARD_SCALE) }],
        },
      ]}
    />
  );
}

/** Takes on another colour while it is pressed. */
function CardPressableBoxBgAnimated(props: CardSurfaceProps & { animationColor?: ColorKey }) {
  // The order matters: animationColor falls back on backgroundColor, which must be bound before
  // it. Without an animationColor both ends are equal and the press shows no change.
  const {
    backgroundColor = 'backgroundSecondary',
    style,
    animationColor = backgroundColor,
    ...rest
  } = props;
  const { colors } = useDesignTheme();
  const { progress, pressEvents } = usePressProgress(props);
  const color = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [colors[backgroundColor], colors[animationColor]],
  });
  return (
    <AnimatedPressable {...rest} {...pressEvents} style={[style, { backgroundColor: color }]} />
  );
}
