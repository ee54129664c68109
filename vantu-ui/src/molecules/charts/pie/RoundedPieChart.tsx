import type { ReactNode } from 'react';
import { Box } from '../../../atoms/Box';
import { Skeleton } from '../../../atoms/Skeleton';
import type { ColorKey } from '../../../theme/colors';
import { ChartSurface } from '../surface/ChartSurface';
import { createChartOption, type RingSegment } from './createChartOption';
import { LegendWrapper } from './LegendWrapper';

interface RoundedPieChartProps {
  data?: readonly RingSegment[];
  size: number;
  /** How thick the ring is. */
  radius: number;
  /** Stands in the hole. */
  legend?: ReactNode;
  /** The segment set off from the others. */
  selectedIndex?: number | null;
  skeleton?: boolean;
  /** Of the hole. */
  backgroundColor?: ColorKey;
  chartAccessibilityLabel?: string;
  testID?: string;
}

const NO_DATA: readonly RingSegment[] = [];

/** The shares of a whole, as a ring around what they add up to. */
export function RoundedPieChart(props: RoundedPieChartProps) {
  const { data = NO_DATA, size, radius, legend, selectedIndex = null, skeleton, testID } = props;
  const { backgroundColor = 'backgroundPrimary', chartAccessibilityLabel } = props;
  return (
    <Box
      role="group"
      accessible
      accessibilityLabel={chartAccessibilityLabel}
      alignItems="center"
      height={size}
      testID={testID}
    >
      {skeleton ? (
        <Skeleton
          width={size}
          height={size}
          borderRadius={size / 2}
          testID={`${testID}-skeleton`}
        />
      ) : (
        <ChartSurface
          option={createChartOption(data, size, radius)}
          width={size}
          height={size}
          selectedIndex={selectedIndex}
        />
      )}
      <LegendWrapper size={size} radius={radius} backgroundColor={backgroundColor}>
        {legend}
      </LegendWrapper>
    </Box>
  );
}
