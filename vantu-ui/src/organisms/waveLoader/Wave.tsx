import { Animated, StyleSheet } from 'react-native';
import { ShapesView } from '../../icons/ShapesView';

/** How far the crests stand above the wave's level, and the troughs below it. */
export const AMPLITUDE = 14;

export interface WaveProps {
  width: number;
  height: number;
  color: string;
  /** Where the wave stands: its level from the top, and how far it has run to the left. */
  verticalOffset: Animated.Value;
  run: Animated.Value;
}

export const Wave = ({ width, height, color, verticalOffset, run }: WaveProps) => (
  <Animated.View
    style={[
      StyleSheet.absoluteFill,
      { width: width * 2, transform: [{ translateX: run }, { translateY: verticalOffset }] },
    ]}
  >
    <ShapesView
      shapes={[['path', { d: wavePath(width, height) }]]}
      viewBox={`0 0 ${width * 2} ${height}`}
      width={width * 2}
      height={height}
      color={color}
      strokeWidth={0}
      fillOpacity={1}
    />
  </Animated.View>
);

/**
 * The region below a wave that is two windows wide: moved to the left by one window's width it
 * looks as it did, and can start anew.
 */
function wavePath(width: number, height: number): string {
  const half = width / 2;
  const crest = `q${half / 2} ${-2 * AMPLITUDE} ${half} 0`;
  return `M0 ${AMPLITUDE}${crest}${`t${half} 0`.repeat(3)}V${height}H0Z`;
}
