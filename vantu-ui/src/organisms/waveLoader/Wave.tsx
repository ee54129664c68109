import { Animated, StyleSheet } from 'react-native';
import { ShapesView } from '../../icons/ShapesView';
import { wavePath } from './wavePath';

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
