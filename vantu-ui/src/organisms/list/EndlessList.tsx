/*
 * Draws a list on `FlashList`, which renders only the rows near the screen, and asks for more as
 * the end approaches. With scrolling turned off it becomes a plain box with every row in it. Both
 * ways the list closes with `ListEnd`, which shows loading rows, an error or the footer.
 */
import { FlashList } from '@shopify/flash-list';
import { Box } from '../../atoms/Box';
import { PullToRefresh } from '../../molecules/PullToRefresh';
import { END_REACHED_THRESHOLD, type EndlessListProps } from './endlessListProps';
import { ListContent, ListEnd } from './ListContent';
import { useNextPage } from './useNextPage';

/** A long list that fetches its next page when its end comes near. */
export function EndlessList<Item>(list: EndlessListProps<Item>) {
  const { renderItem, onRefresh, refreshing, product } = list;
  // Called before the branch below, so the hooks run in the same order whichever way the list is
  // drawn.
  const fetchNextPage = useNextPage(list);
  // Only an explicit `false` counts; left out, the list scrolls.
  if (list.scrollEnabled === false) {
    return (
      <Box style={[list.style, list.contentContainerStyle]} testID={list.testID}>
        <ListContent list={list} />
      </Box>
    );
  }
  return (
    <FlashList
      data={list.items}
      renderItem={({ item, index }) => renderItem(item, index, index === list.items.length - 1)}
      keyExtractor={list.keyExtractor}
      ListHeaderComponent={list.header}
      ListFooterComponent={<ListEnd {...list} />}
      onEndReached={fetchNextPage}
      onEndReachedThreshold={list.endReachedThreshold ?? END_REACHED_THRESHOLD}
      refreshControl={
        onRefresh && (
          <PullToRefresh onRefresh={onRefresh} refreshing={refreshing} product={product} />
        )
      }
      onScroll={list.onScroll}
      // A press on a row counts while a search above the list has the keyboard open.
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={list.style}
      contentContainerStyle={list.contentContainerStyle}
      testID={list.testID}
    />
  );
}
