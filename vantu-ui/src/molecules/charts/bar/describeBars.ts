import { tellValue } from '../tellValue';
import type { BarXAxis, BarYAxis } from './barAxes';

/** Says how high the bars of each category are. */
export const describeBars = (xAxis: BarXAxis, yAxis: BarYAxis) =>
  xAxis.data
    .map((category, index) => {
      const bars = yAxis.data.flatMap(({ values, legend }) => {
        const value = values[index];
        return value === undefined ? [] : `${legend.name} ${tellValue(value, yAxis)}`;
      });
      return [category, ...bars].join(', ');
    })
    .join('. ');
