/*
 * Scales a card and fades its shadow with one shared press progress, so that both move in step.
 * The animated values stand after the caller's style and win over it.
 */
import { CARD_SCALE, PRESSED_CARD_SCALE } from '../../motion/pressMotion';
import { AnimatedPressable } from './AnimatedPressable';
import type { CardSurfaceProps } from './cardSurfaceProps';
import { usePressProgress } from './usePressProgress';

/** Shrinks onto the page while it is pressed, and so loses its shadow. */
export function CardPressableBoxScaleAnimated(props: CardSurfaceProps) {
  const { elevation, shadowOpacity, style, ...rest } = props;
  const { progress, pressEvents } = usePressProgress(props);
  const move = (atRest: number, pressed: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [atRest, pressed] });
  // A shadowOpacity of 0.2 passes 0.1 halfway and ends at 0; values that aren't numbers are left
  // out of the interpolation.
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
