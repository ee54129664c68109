import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';
import { SkeletonCellTemplate } from '../../molecules/cells/SkeletonCellTemplate';
import type { EndlessListProps } from './endlessListProps';

interface ListContentProps<Item> {
  list: EndlessListProps<Item>;
  /** Its rows, unless all are to be drawn. */
  children?: ReactNode;
}

/** What a list consists of, from its header to its end. */
export const ListContent = <Item,>({ list, children }: ListContentProps<Item>) => (
  <>
    {list.header}
    {list.items.length ? (
      <Box role="list">
        {children ??
          list.items.map((item, index) => (
            <Box key={list.keyExtractor(item, index)} role="listitem">
              {list.renderItem(item, index, index === list.items.length - 1)}
            </Box>
          ))}
      </Box>
    ) : null}
    <ListEnd {...list} />
  </>
);

const PLACEHOLDERS = ['first', 'second', 'third', 'fourth', 'fifth'];

const DEFAULT_PLACEHOLDER = (
  <SkeletonCellTemplate
    leftColumnLabels={['Primary', 'Secondary']}
    rightColumnLabels={['Primary']}
  />
);

/** What follows the last row: rows that load, or why there are no more. */
export function ListEnd<Item>(props: EndlessListProps<Item>) {
  const { items, isFetching, placeholder = DEFAULT_PLACEHOLDER, empty, error, footer } = props;
  if (isFetching) return PLACEHOLDERS.map((name) => <Box key={name}>{placeholder}</Box>);
  if (error) return error;
  return (
    <>
      {items.length ? null : empty}
      {footer}
    </>
  );
}
