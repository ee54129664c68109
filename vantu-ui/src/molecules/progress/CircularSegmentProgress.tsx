import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import type { IconSize } from '../../theme/iconSizes';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { RingArcView } from './RingArcView';
import { type RingSegment, ringArcs, ringGeometry } from './ringArcs';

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
