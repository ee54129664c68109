import type { LineXAxis } from './lineAxes';

/** The labels in the row under a line, with the places of their points. */
export const getLabels = ({ data, formatter, interval = 0, intervalCompare = 0 }: LineXAxis) =>
  data
    .map((value, index) => ({ value, index }))
    .filter(({ index }) => index % interval === intervalCompare)
    .map(({ value, index }) => ({ label: formatter?.(value, index) ?? value, index }));
