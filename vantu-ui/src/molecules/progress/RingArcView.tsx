import { ShapesView } from '../../icons/ShapesView';
import { useDesignTheme } from '../../theme/useDesignTheme';
import type { RingArc, RingGeometry } from './ringArcs';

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
