/*
 * Shows the EndlessList in its main states: growing page by page, loading its first page, empty,
 * and failed. Purchases runs on useGalleryPages, which imitates a paged source with timers, while
 * NoPurchases pins the other states with fixed props. Both draw their rows with drawPurchase,
 * which derives everything from a number.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { Layout } from 'vantu-ui/templates/Layout';
import { delay } from '@/core/time/delay';
import { GalleryFullScreen } from './GalleryFullScreen';

const ignore = () => {};

/**
 * The same element on every render, with a button that does nothing, so this sample stays in its
 * failed state.
 */
const failure = (
  <ListMessage
    title="We couldn’t load your purchases"
    text="Check your connection and try again."
    buttonText="Try again"
    onPress={ignore}
  />
);

export const GalleryLists = () => (
  <>
    <GalleryFullScreen label="Pages">
      <Purchases />
    </GalleryFullScreen>
    <GalleryFullScreen label="First page on its way">
      <NoPurchases isFetching />
    </GalleryFullScreen>
    <GalleryFullScreen label="Nothing to list">
      <NoPurchases />
    </GalleryFullScreen>
    <GalleryFullScreen label="First page failed">
      <NoPurchases error={failure} />
    </GalleryFullScreen>
  </>
);

const MERCHANTS = ['Corner Bakery', 'Northside Grocers', 'City Transit', 'Pharmacy', 'Book Barn'];

/**
 * Cycles through the merchants with the remainder: number 5 gives 5 % 5 = 0, so "Corner Bakery 5"
 * at $15.85.
 */
const drawPurchase = (number: number) => (
  <BigCell
    LeftmostColumn={<VANTUIcon name="GenericChecking" size="sxl" />}
    leftColumnPrimaryLabel={`${MERCHANTS[number % MERCHANTS.length]} ${number}`}
    leftColumnSecondaryLabel="Debit card"
    rightColumnPrimaryLabel={`$${(number * 3.17).toFixed(2)}`}
    borderBottom
    onPress={ignore}
    testID={`purchase-${number}`}
  />
);

const nothing = (
  <ListMessage title="No purchases yet" text="What you pay for with your card shows up here." />
);

/**
 * The spread comes last, so isFetching or error adds to an otherwise empty list; without either,
 * the message for an empty list is what it has to show.
 */
const NoPurchases = (props: { isFetching?: boolean; error?: typeof failure }) => (
  <Layout headerHeight={HEADER_HEIGHT}>
    <EndlessList
      items={[]}
      renderItem={drawPurchase}
      keyExtractor={String}
      empty={nothing}
      {...props}
    />
  </Layout>
);

/** Its third page can't be fetched at the first attempt. */
function Purchases() {
  const { numbers, requests, isFetching, hasFailed, hasMore, fetchNext, refresh } =
    useGalleryPages();
  // Passes no onEndReached once the last page is in. The retry button calls the same fetchNext as
  // the end of the list does.
  return (
    <Layout headerHeight={HEADER_HEIGHT}>
      <EndlessList
        items={numbers}
        renderItem={drawPurchase}
        keyExtractor={String}
        header={
          <Box paddingVertical="s">
            <Text variant="title-l-bold-corvel">{`Purchases (requests: ${requests})`}</Text>
          </Box>
        }
        isFetching={isFetching}
        error={
          hasFailed && (
            <ListMessage
              title="We couldn’t load more purchases"
              buttonText="Try again"
              onPress={fetchNext}
              testID="failed-page"
            />
          )
        }
        onEndReached={hasMore ? fetchNext : undefined}
        onRefresh={refresh}
        testID="purchases"
      />
    </Layout>
  );
}

const FETCH_MS = 700;
const PAGE_LENGTH = 20;
const PAGE_COUNT = 4;
const FAILING_PAGE = 3;

/** Numbers that come in pages, as from a back end that lets one request fail. */
function useGalleryPages() {
  const [pages, setPages] = useState(1);
  // Starts at 1 because the first page counts as already requested.
  const [requests, setRequests] = useState(1);
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const fetchNext = async () => {
    setIsFetching(true);
    setRequests((count) => count + 1);
    await delay(FETCH_MS);
    // Uses the values of the render that created this function. With 2 pages and no failure yet, 2
    // + 1 is the failing page, so the attempt fails; the retry sees hasFailed as true and
    // succeeds. Getting to 4 pages thus takes 5 requests.
    const fails = pages + 1 === FAILING_PAGE && !hasFailed;
    // Also clears the error after a successful retry; until then the old failure stays set during
    // the wait.
    setHasFailed(fails);
    if (!fails) setPages(pages + 1);
    setIsFetching(false);
  };
  // Leaves isFetching alone and keeps the old rows until the wait is over. Clearing the failure
  // means that page 3 fails once more after a refresh.
  const refresh = async () => {
    await delay(FETCH_MS);
    setPages(1);
    setRequests(1);
    setHasFailed(false);
  };
  return {
    numbers: Array.from({ length: pages * PAGE_LENGTH }, (_, index) => index + 1),
    requests,
    isFetching,
    hasFailed,
    fetchNext,
    hasMore: pages < PAGE_COUNT,
    refresh,
  };
}
