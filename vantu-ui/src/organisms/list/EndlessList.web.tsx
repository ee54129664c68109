/*
 * Draws a list for the browser in blocks of rows, each given the scroll view it lies in. An empty
 * box after the content marks the end; `useComesNear` watches it and calls what `useNextPage`
 * returns. The list scrolls by itself or, with scrolling off, lies in its surroundings, whose
 * scroll view may come in through the props.
 */
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ViewInstance } from 'react-native';
import { Box } from '../../atoms/Box';
import { PullToRefresh } from '../../molecules/PullToRefresh';
import { KEEPS_PAGE } from '../../molecules/useRefresh';
import { END_REACHED_THRESHOLD, type EndlessListProps } from './endlessListProps';
import { ListContent } from './ListContent';
import { BLOCK_LENGTH, RowBlock } from './RowBlock';
import { useNextPage } from './useNextPage';

/** A long list that fetches its next page when its end comes near. */
export function EndlessList<Item>(list: EndlessListProps<Item>) {
  const {
    scrollEnabled = true,
    endReachedThreshold = END_REACHED_THRESHOLD,
    onRefresh,
    refreshing,
    product,
  } = list;
  const ownScrollView = useRef<ScrollViewInstance>(null);
  const scrollView = list.scrollView ?? ownScrollView;
  const endRef = useComesNear({
    onNear: useNextPage(list),
    scrollView,
    distance: endReachedThreshold,
    listLength: list.items.length,
  });
  // Keyed by first index, so blocks already there keep their identity when a page is added at the
  // end.
  const blocks = toBlocks(list.items).map((block) => (
    <RowBlock
      key={block.firstIndex}
      {...block}
      renderItem={list.renderItem}
      keyExtractor={list.keyExtractor}
      describeItem={list.describeItem}
      scrollView={scrollView}
    />
  ));
  // Without a scroll view from outside no blocks are passed, and `ListContent` draws all rows
  // itself.
  if (!scrollEnabled) {
    return (
      <Box style={[list.style, list.contentContainerStyle]} testID={list.testID}>
        <ListContent list={list}>{list.scrollView && blocks}</ListContent>
        <Box ref={endRef} />
      </Box>
    );
  }
  // The end marker comes after the loading rows and the footer, so nearness is measured from below
  // them.
  return (
    <ScrollView
      ref={ownScrollView}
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
      <ListContent list={list}>{blocks}</ListContent>
      <Box ref={endRef} />
    </ScrollView>
  );
}

const toBlocks = <Item,>(items: readonly Item[]) =>
  Array.from({ length: Math.ceil(items.length / BLOCK_LENGTH) }, (_, index) => {
    // Were `BLOCK_LENGTH` 20, 45 items would start blocks at 0, 20 and 40, the last holding 5
    // rows; with exactly 40 items the second block has `end` 40 and is the last.
    const firstIndex = index * BLOCK_LENGTH;
    const end = firstIndex + BLOCK_LENGTH;
    return { firstIndex, items: items.slice(firstIndex, end), hasLastRow: end >= items.length };
  });

interface ComesNearOptions {
  /** Absent while nobody wants to know. */
  onNear?: () => void;
  scrollView: RefObject<ScrollViewInstance | null>;
  /** How far away is near, as a share of what is in sight. */
  distance: number;
  /** With another length the end is another one, even if it never left. */
  listLength: number;
}

/** Calls back when the view with the returned reference, the end of a list, comes near. */
function useComesNear({ onNear, scrollView, distance, listLength }: ComesNearOptions) {
  const view = useRef<ViewInstance>(null);
  const lastLength = useRef<number>(undefined);
  const isWanted = Boolean(onNear);
  // Calls the latest `onNear` without making it a dependency, so a new function on a render
  // doesn't rebuild the observer.
  const tell = useEffectEvent(() => onNear?.());

  useEffect(() => {
    const element = view.current as unknown as Element | null;
    if (!isWanted || !element) return;
    // The root grows downwards by `distance`: 0.5 makes a margin of 50%, half its height. Without
    // a scroll view the root is the browser's viewport.
    const observer = new IntersectionObserver(
      ([entry]) => {
        // A new observer reports at once, even about an end that stayed in sight. Seen at length
        // 20, the end is told once; then silence until the length becomes, say, 40, or the end
        // leaves and clears the memory. The comparison has to come before the next line overwrites
        // it.
        const isKnown = lastLength.current === listLength;
        lastLength.current = entry?.isIntersecting ? listLength : undefined;
        if (entry?.isIntersecting && !isKnown) tell();
      },
      {
        root: (scrollView.current?.getScrollableNode() as unknown as Element) ?? null,
        rootMargin: `0px 0px ${distance * 100}% 0px`,
      },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, [isWanted, scrollView, distance, listLength]);

  return view;
}
