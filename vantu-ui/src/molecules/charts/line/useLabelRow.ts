import { useState } from 'react';
import type { LineXAxis } from './lineAxes';

/** Lays the row of labels under the line itself, whose y axis takes room beside it. */
export function useLabelRow({ data, interval }: LineXAxis) {
  const [place, setPlace] = useState<{ marginLeft: number; width: number }>();
  const last = data.length - 1;

  const onPlot = (placeOf: (index: number) => number) => {
    if (last < 0) return setPlace(undefined);
    const [start, end] = [placeOf(0), placeOf(last)];
    if (last === 0) return setPlace({ marginLeft: 0, width: 2 * start });
    // Where every point has a label, the first and the last stand under the middle of theirs.
    const margin = interval === 1 ? (end - start) / last / 2 : 0;
    setPlace({ marginLeft: start - margin, width: end - start + 2 * margin });
  };

  return { place, onPlot };
}
