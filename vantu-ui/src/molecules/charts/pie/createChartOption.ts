import { COLORS, type ColorKey } from '../../../theme/colors';

export interface RingSegment {
  value: number;
  color: ColorKey;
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
