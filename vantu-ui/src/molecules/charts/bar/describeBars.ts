import type { BarXAxis, BarYAxis } from './barAxes';

/** Says how high the bars of each category are. */
export function describeBars(xAxis: BarXAxis, { data, formatter, ...yAxis }: BarYAxis) {
  const { spokenFormatter = formatter ?? String } = yAxis;
  return xAxis.data
    .map((category, index) => {
      const bars = data.flatMap(({ values, legend }) => {
        const value = values[index];
        return value === undefined ? [] : `${legend.name} ${spokenFormatter(value)}`;
      });
      return [category, ...bars].join(', ');
    })
    .join('. ');
}
