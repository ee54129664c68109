import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../atoms/Box';
import { SkeletonCellTemplate } from '../../molecules/cells/SkeletonCellTemplate';
import type { EndlessListProps } from './endlessListProps';

interface ListContentProps<Item> {
  list: EndlessListProps<Item>;
  rowStyle?: StyleProp<ViewStyle>;
}

/** All of a list at once, for where no view takes its rows away while they are out of sight. */
export const ListContent = <Item,>({ list, rowStyle }: ListContentProps<Item>) => (
  <>
    {list.header}
    {list.items.length ? (
      <Box role="list">
        {list.items.map((item, index) => (
          <Box key={list.keyExtractor(item, index)} role="listitem" style={rowStyle}>
            {list.renderItem(item, index)}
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
