import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { COLORS, type ColorKey } from '../../theme/colors';
import { ChartSurface } from './surface/ChartSurface';

const loadCanvas = () => import('./surface/canvases/ring');

interface RingSegment {
  value: number;
  color: ColorKey;
}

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
  const {
    data = NO_DATA,
    size,
    radius,
    legend,
    selectedIndex = null,
    skeleton,
    testID,
    backgroundColor = 'backgroundPrimary',
    chartAccessibilityLabel,
  } = props;
  return (
    // Phones would read one accessible element by its name alone, without the figures in its middle.
    <Box
      role="group"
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
          loadCanvas={loadCanvas}
          option={createChartOption(data, size, radius)}
          width={size}
          height={size}
          selectedIndex={selectedIndex}
          placeholder={<Skeleton width={size} height={size} borderRadius={size / 2} />}
        />
      )}
      <LegendWrapper size={size} radius={radius} backgroundColor={backgroundColor}>
        {legend}
      </LegendWrapper>
    </Box>
  );
}

interface LegendWrapperProps {
  size: number;
  radius: number;
  backgroundColor: ColorKey;
  children?: ReactNode;
}

/** The disc in the hole of a ring. */
function LegendWrapper({ size, radius, backgroundColor, children }: LegendWrapperProps) {
  const diameter = size - 2 * radius;
  return (
    <Box
      position="absolute"
      top={radius}
      width={diameter}
      height={diameter}
      borderRadius={diameter / 2}
      alignItems="center"
      justifyContent="center"
      padding="s"
      backgroundColor={backgroundColor}
    >
      {children}
    </Box>
  );
}

/** A ring as thick as told, in a chart of the size given. */
export const createChartOption = (
  items: readonly RingSegment[],
  size: number,
  thickness: number,
) => ({
  series: [
    {
      type: 'pie',
      silent: true,
      radius: [`${100 - (2 * thickness * 100) / size}%`, '100%'],
      avoidLabelOverlap: false,
      padAngle: items.length > 1 ? 2.5 : 0,
      itemStyle: { borderRadius: 9999 },
      label: { show: false },
      labelLine: { show: false },
      select: { disabled: true },
      emphasis: { focus: 'self', blurScope: 'series', scale: false },
      emptyCircleStyle: { color: COLORS.colors.backgroundTertiary },
      data: items.map(({ value, color }) => ({
        value,
        itemStyle: { color: COLORS.colors[color] },
      })),
    },
  ],
});
