/*
 * Blends a card's background from its resting colour to animationColor as the press progress goes
 * from 0 to 1. The blended colour comes last in the style list, so it wins over a background in
 * the caller's style.
 */
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { AnimatedPressable } from './AnimatedPressable';
import type { CardSurfaceProps } from './cardSurfaceProps';
import { usePressProgress } from './usePressProgress';

type Props = CardSurfaceProps & { animationColor?: ColorKey };

/** Takes on another colour while it is pressed. */
export function CardPressableBoxBgAnimated(props: Props) {
  const { backgroundColor = 'backgroundSecondary', style, ...others } = props;
  // Falls back on the resting colour, so a press without an animationColor changes nothing.
  const { animationColor = backgroundColor, ...rest } = others;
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
