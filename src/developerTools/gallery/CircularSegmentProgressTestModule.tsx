import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { RingArcView } from 'vantu-ui/molecules/progress/RingArcView';
import type { RingArc, RingGeometry } from 'vantu-ui/molecules/progress/ringArcs';

type TestModuleProps = RingGeometry & { segments: RingArc[] };

/** The measures of a ring of several colours, and each of its arcs by itself. */
export function CircularSegmentProgressTestModule({ segments, ...ring }: TestModuleProps) {
  const { halfCircle, radius, circleCircumference, rotation } = ring;
  return (
    <Box>
      <Measure name="halfCircle" value={halfCircle} />
      <Measure name="radius" value={radius} />
      <Measure name="circleCircumference" value={circleCircumference} />
      {segments.map(({ id, progress }) => (
        <Text key={id} variant="body-xs-regular">
          {progress}
        </Text>
      ))}
      <Measure
        name="total progress"
        value={segments.reduce((total, { progress }) => total + progress, 0)}
      />
      {segments.map((arc) => (
        <Box key={arc.id}>
          <Measure name="progress" value={arc.progress} />
          <Measure name="offset" value={arc.offset} />
          <Measure name="portion of circumference" value={circleCircumference - arc.offset} />
          <Measure name="rotation" value={rotation + arc.rotation} />
          <RingArcView arc={arc} ring={ring} />
        </Box>
      ))}
    </Box>
  );
}

const Measure = ({ name, value }: { name: string; value: number }) => (
  <Text variant="body-xs-regular">{`${name}: ${value}`}</Text>
);
