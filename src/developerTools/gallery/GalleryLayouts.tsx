/*
 * Shows the fixed Layout in two configurations and a ScrollLayout whose rows grow at the end and
 * reset on a pull. Labelled bars stand in for header, content and footer. The list keeps only two
 * counters, and its rows are worked out from them on every render.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { delay } from '@/core/time/delay';
import { GalleryFullScreen } from './GalleryFullScreen';

export const GalleryLayouts = () => (
  <>
    <GalleryFullScreen label="Fixed">
      <Layout headerHeight={HEADER_HEIGHT} header={bar('Header')} footer={bar('Footer')}>
        {bar('Content')}
      </Layout>
    </GalleryFullScreen>
    <GalleryFullScreen label="Fixed, with a squiggle and no gutter">
      <Layout headerHeight={HEADER_HEIGHT} withSquiggle withoutGutter footer={bar('Footer')}>
        {bar('Content')}
      </Layout>
    </GalleryFullScreen>
    <GalleryFullScreen label="Endless list">
      <EndlessList />
    </GalleryFullScreen>
  </>
);

/**
 * A plain function that returns an element, called while rendering and so after this const has
 * been set.
 */
const bar = (text: string) => (
  <Box backgroundColor="backgroundTertiary" padding="m" borderRadius={16}>
    <Text variant="title-s-medium" textAlign="center">
      {text}
    </Text>
  </Box>
);

const FETCH_MS = 700;
const PAGE_LENGTH = 20;

/** Fetches the next page at its end, and everything anew when pulled down. */
function EndlessList() {
  const [pages, setPages] = useState(1);
  const [refreshes, setRefreshes] = useState(0);
  const scrollHandler = useScrollLayoutOnEndReached({
    // Adds a page at once, without a delay: from 1 page to 2 the list goes from 20 rows to 40.
    onEndReached: () => setPages((count) => count + 1),
    throttle: 2000,
    bottomPadding: 'm',
  });
  // The promise settles only after the wait and both updates, so whoever awaits it sees the whole
  // refresh.
  const refresh = async () => {
    await delay(FETCH_MS);
    setPages(1);
    setRefreshes((count) => count + 1);
  };
  // The box with the counters has to stay the first child, because stickyHeaderIndices names it by
  // position. Row texts serve as keys: they are unique and stay the same as pages are added.
  return (
    <ScrollLayout
      headerHeight={HEADER_HEIGHT}
      testID="endless-list-screen"
      footer={bar('Footer')}
      scrollHandler={scrollHandler}
      enableRefresh
      onRefresh={refresh}
      product="Points"
      stickyHeaderIndices={[0]}
    >
      <Box backgroundColor="backgroundPrimary" paddingVertical="m">
        <Text variant="title-s-bold" testID="endless-list-state">
          {`Pages: ${pages}, refreshed: ${refreshes}`}
        </Text>
      </Box>
      {Array.from({ length: pages * PAGE_LENGTH }, (_, index) => `Row ${index + 1}`).map((row) => (
        <Box key={row} height={56} justifyContent="center">
          <Text variant="body-m-regular">{row}</Text>
        </Box>
      ))}
    </ScrollLayout>
  );
}
