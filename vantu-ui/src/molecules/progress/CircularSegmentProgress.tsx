import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { ShapesView } from '../../icons/ShapesView';
import type { IconSize } from '../../theme/iconSizes';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { type RingSegment, ringArcs } from './ringArcs';

interface CircularSegmentProgressProps {
  segments: readonly RingSegment[];
  size?: IconSize;
  /** Takes the place of `size`. */
  radius?: number;
  testID?: string;
}

/** A ring of arcs in several colours, clockwise from the top in their order. */
export function CircularSegmentProgress(props: CircularSegmentProgressProps) {
  const { segments, size = 'default', radius, testID } = props;
  const { colors, iconSize } = useDesignTheme();
  const side = radius ? 2 * radius : iconSize[size].width;
  const strokeWidth = Math.max(2, Math.round(side / 12));
  const center = side / 2;
  const r = (side - strokeWidth) / 2;
  const circumference = 2 * Math.PI * r;
  return (
    <Box width={side} height={side} aria-hidden testID={testID}>
      {ringArcs(segments, circumference, strokeWidth).map((arc) => (
        <Box key={arc.color} style={StyleSheet.absoluteFill}>
          <ShapesView
            width={side}
            height={side}
            viewBox={`0 0 ${side} ${side}`}
            color={colors[arc.color]}
            strokeWidth={strokeWidth}
            fillOpacity={0}
            testID={arc.testID}
            shapes={[
              [
                'circle',
                {
                  cx: center,
                  cy: center,
                  r,
                  strokeDasharray: `${circumference}`,
                  strokeDashoffset: arc.offset,
                  transform: `rotate(${arc.rotation - 90} ${center} ${center})`,
                },
              ],
            ]}
          />
        </Box>
      ))}
    </Box>
  );
}
