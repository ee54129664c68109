import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewStyle } from 'react-native';
import { Box } from '../../atoms/Box';
import { PullToRefresh } from '../../molecules/PullToRefresh';
import { END_REACHED_THRESHOLD, type EndlessListProps } from './endlessListProps';
import { ListContent } from './ListContent';
import { useComesNear } from './useComesNear';
import { useNextPage } from './useNextPage';

/** The browser itself leaves out what isn't in sight, and still finds it by search and by Tab. */
const ROW = { contentVisibility: 'auto', containIntrinsicSize: 'auto 72px' } as ViewStyle;
/** A browser would load the page anew when pulled beyond its top. */
const KEEPS_PAGE = { overscrollBehaviorY: 'contain' } as ViewStyle;

/** A long list that fetches its next page when its end comes near. */
export function EndlessList<Item>(list: EndlessListProps<Item>) {
  const { scrollEnabled = true, endReachedThreshold = END_REACHED_THRESHOLD } = list;
  const { onRefresh, refreshing, product } = list;
  const scrollView = useRef<ScrollViewInstance>(null);
  const endRef = useComesNear({
    onNear: useNextPage(list),
    scrollView,
    distance: endReachedThreshold,
    listLength: list.items.length,
  });
  const content = (
    <>
      <ListContent list={list} rowStyle={ROW} />
      <Box ref={endRef} />
    </>
  );
  if (!scrollEnabled) {
    return (
      <Box style={[list.style, list.contentContainerStyle]} testID={list.testID}>
        {content}
      </Box>
    );
  }
  return (
    <ScrollView
      ref={scrollView}
      style={[KEEPS_PAGE, list.style]}
      contentContainerStyle={list.contentContainerStyle}
      tabIndex={0}
      onScroll={list.onScroll}
      scrollEventThrottle={16}
      refreshControl={
        onRefresh && (
          <PullToRefresh onRefresh={onRefresh} refreshing={refreshing} product={product} />
        )
      }
      testID={list.testID}
    >
      {content}
    </ScrollView>
  );
}
