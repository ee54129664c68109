import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../atoms/Box';
import type { EndlessListProps } from './endlessListProps';
import { ListEnd } from './ListEnd';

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
