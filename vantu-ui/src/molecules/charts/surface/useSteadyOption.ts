import { useState } from 'react';
import type { ChartOption } from './chartOption';

/** The same record for the same figures: a chart doesn't grow again because its screen rendered. */
export function useSteadyOption(option: ChartOption) {
  const [steady, setSteady] = useState(option);
  if (steady === option || JSON.stringify(steady) === JSON.stringify(option)) return steady;
  setSteady(option);
  return option;
}
