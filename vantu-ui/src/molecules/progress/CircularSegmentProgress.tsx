import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { ShapesView } from '../../icons/ShapesView';
import type { IconSize } from '../../theme/iconSizes';
import { useDesignTheme } from '../../theme/useDesignTheme';
import {
  type RingArc,
  type RingGeometry,
  type RingSegment,
  ringArcs,
  ringGeometry,
} from './ringArcs';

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
  const { iconSize } = useDesignTheme();
  const side = radius ? 2 * radius : iconSize[size].width;
  const ring = ringGeometry(side);
  return (
    <Box width={side} height={side} aria-hidden testID={testID}>
      {ringArcs(segments, ring).map((arc) => (
        <Box key={arc.id} style={StyleSheet.absoluteFill}>
          <RingArcView arc={arc} ring={ring} />
        </Box>
      ))}
    </Box>
  );
}

/** One arc, on a drawing of the whole ring's size. */
export function RingArcView({ arc, ring }: { arc: RingArc; ring: RingGeometry }) {
  const { colors } = useDesignTheme();
  const { halfCircle, radius, circleCircumference, strokeWidth, rotation } = ring;
  const side = 2 * halfCircle;
  return (
    <ShapesView
      width={side}
      height={side}
      viewBox={`0 0 ${side} ${side}`}
      color={colors[arc.color]}
      strokeWidth={strokeWidth}
      fillOpacity={0}
      testID={arc.id}
      shapes={[
        [
          'circle',
          {
            cx: halfCircle,
            cy: halfCircle,
            r: radius,
            strokeDasharray: `${circleCircumference}`,
            strokeDashoffset: arc.offset,
            transform: `rotate(${rotation + arc.rotation} ${halfCircle} ${halfCircle})`,
          },
        ],
      ]}
    />
  );
}
