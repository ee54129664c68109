import { Highlight, type HighlightProps } from './Highlight';

/** A pill under a line of a cell. */
export const CellHighlight = (props: HighlightProps) => (
  <Highlight marginTop="tiny" alignSelf="flex-start" {...props} />
);
