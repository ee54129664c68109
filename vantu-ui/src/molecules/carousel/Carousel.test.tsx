/*
 * Tests the carousel through its strip: faked scroll and layout events go in, and marked dots,
 * reported events, item widths and scrollTo calls are read back. Time moves only by wait, so
 * swipes and the automatic advance run without real delays.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '../../atoms/Text';
import { renderInKit } from '../../testing/renderInKit';
import { Carousel, type CarouselProps } from './Carousel';
import type { CarouselHandle } from './carouselProps';

jest.useFakeTimers();

const ITEM_WIDTH = 300;

interface Tile {
  name: string;
  analytics?: readonly [string, Record<string, unknown>];
}

const tiles = (count: number): Tile[] =>
  Array.from({ length: count }, (_, index) => ({ name: `Tile ${index}` }));

const carousel = (props: Partial<CarouselProps<Tile>>) => (
  <Carousel
    testID="carousel"
    data={tiles(3)}
    itemWidth={ITEM_WIDTH}
    renderItem={({ item }) => <Text>{item.name}</Text>}
    {...props}
  />
);

/**
 * Inside act, so that state changes set off by the timers are rendered before the next
 * expectation.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** Moves the strip, as the finger or the carousel itself does, and lets it rest there. */
async function bringToRest(place: number) {
  // The content is made 100 items wide, so that no place used here counts as the strip's end.
  await fireEvent.scroll(screen.getByTestId('carousel-strip'), {
    nativeEvent: {
      contentOffset: { x: place * ITEM_WIDTH },
      contentSize: { width: 100 * ITEM_WIDTH },
      layoutMeasurement: { width: ITEM_WIDTH },
    },
  });
  await wait(200);
}

const markedDot = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel;

test('a swipe marks its dot and is reported', async () => {
  const onIndexChange = jest.fn();
  const data = tiles(3);
  // Both pairs set Shelf, and the item's wins over the carousel's, while Page is kept from the
  // carousel. The item's own AutoSwipe must lose to the measured one.
  data[1] = { name: 'Tile 1', analytics: ['Bills', { Shelf: 'item', AutoSwipe: 'no' }] };
  const { events } = await renderInKit(
    carousel({ data, onIndexChange, analytics: ['Showcase', { Shelf: 'top', Page: 'Home' }] }),
  );
  await bringToRest(1);
  expect(markedDot()).toBe('2 / 3');
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  expect(events).toEqual([
    [
      'Showcase: Swiped',
      { Page: 'Home', Shelf: 'item', ItemIndex: 1, ItemName: 'Bills', AutoSwipe: false },
    ],
  ]);
});

test('an item is no wider than the strip has room for', async () => {
  await renderInKit(carousel({ itemWidth: 400, paddingHorizontal: 'gutter' }));
  const layOut = (width: number) =>
    fireEvent(screen.getByTestId('carousel-strip'), 'layout', {
      nativeEvent: { layout: { width } },
    });
  const itemWidth = () => StyleSheet.flatten(screen.getByText('Tile 0').parent?.props.style).width;
  // The gutter takes 16 on each side: 385 - 32 = 353, which is less than the 400 asked for.
  await layOut(385);
  expect(itemWidth()).toBe(353);
  // A width of 0 must be ignored, or the item would shrink to nothing on a hidden page.
  await layOut(0);
  expect(itemWidth()).toBe(353);
});

test('a looping carousel goes on with the first item after the last one', async () => {
  const { events } = await renderInKit(carousel({ infinite: true, analytics: ['Showcase'] }));
  // The strip holds three copies, nine items, but the outer two are hidden from accessibility and
  // so from this query.
  expect(screen.getAllByText(/Tile/)).toHaveLength(3);
  // Places 3 to 5 are the middle copy. Place 6 is the first item again, 6 % 3 = 0, and place 5 is
  // the last, 5 % 3 = 2.
  await bringToRest(6);
  await bringToRest(5);
  expect(events.map(([, properties]) => properties?.ItemIndex)).toEqual([0, 2]);
});

test('an item is selected as soon as there are items, and as long as there are any', async () => {
  const handle = createRef<CarouselHandle>();
  const { rerender } = await renderInKit(carousel({ data: [], ref: handle }));
  for (const [count, selected] of [
    [5, 0],
    [3, 2],
    [0, -1],
    [2, 0],
  ]) {
    await rerender(carousel({ data: tiles(count ?? 0), ref: handle }));
    expect(handle.current?.getIndex()).toBe(selected);
    // Selects the last of five, so that the next round, with three items, has to pull the
    // selection back from 4 to 2.
    await act(() => handle.current?.setIndex(count === 5 ? 4 : (selected ?? 0)));
  }
});

describe('moving on by itself', () => {
  // The spy sits on the prototype and is shared by these tests, hence the clearing before each
  // one.
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  beforeEach(() => scrollTo.mockClear());
  const moves = () => scrollTo.mock.calls.map(([target]) => target);

  test('goes on 3 seconds after it last came to rest, and from the last item to the first', async () => {
    const { events, unmount } = await renderInKit(
      carousel({ autoScroll: true, analytics: ['Showcase'] }),
    );
    await wait(1500);
    // Coming to rest starts the wait afresh: if the 1500 ms before it counted, a move would come
    // within the next 2900.
    await bringToRest(2);
    await wait(2900);
    expect(moves()).toEqual([]);
    await wait(100);
    expect(moves()).toEqual([{ x: 0, animated: true }]);
    await bringToRest(0);
    expect(events.map(([, properties]) => properties?.AutoSwipe)).toEqual([false, true]);
    await unmount();
    // Long enough for three more moves, had the timer outlived the carousel.
    await wait(10_000);
    expect(moves()).toHaveLength(1);
  });

  // None of these may scroll within 10 seconds, over three times the usual wait.
  test.each([
    ['without being asked to', {}],
    ['with a single item', { autoScroll: true, data: tiles(1) }],
    ['while its items load', { autoScroll: true, isLoading: true }],
  ])('stays where it is %s', async (_, props) => {
    await renderInKit(carousel(props));
    await wait(10_000);
    expect(moves()).toEqual([]);
  });
});
