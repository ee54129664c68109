/*
 * Picks what ends a list: five loading rows while a page is fetched, else the error, else the
 * footer, after the empty notice if there are no items.
 */
import { Box } from '../../atoms/Box';
import { SkeletonCellTemplate } from '../../molecules/cells/SkeletonCellTemplate';
import type { EndlessListProps } from './endlessListProps';

/**
 * One row loads per name; the names themselves are only React keys.
 */
const PLACEHOLDERS = ['first', 'second', 'third', 'fourth', 'fifth'];

const DEFAULT_PLACEHOLDER = (
  <SkeletonCellTemplate
    leftColumnLabels={['Primary', 'Secondary']}
    rightColumnLabels={['Primary']}
  />
);

/** What follows the last row: rows that load, or why there are no more. */
export function ListEnd<Item>(props: EndlessListProps<Item>) {
  const { items, isFetching, placeholder = DEFAULT_PLACEHOLDER, empty, error } = props;
  if (isFetching) return PLACEHOLDERS.map((name) => <Box key={name}>{placeholder}</Box>);
  if (error) return error;
  return (
    <>
      {items.length ? null : empty}
      {props.footer}
    </>
  );
}
