/*
 * Renders the provider around a bare page and drives it as the elements of a tour would: start a
 * tour, hand over a measured place with its content, then press what the overlay draws. The page
 * copies the context into `engine`, and `startTour` gives back a list that fills as the owner's
 * callbacks run, so the order of the callbacks can be checked too. Fake timers move both the
 * card's animation and the wait for an element that doesn't come.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { renderInKit } from '../../testing/renderInKit';
import { PopoverContext, PopoverProvider } from './PopoverProvider';
import type { PopoverContent } from './popoverTypes';

/**
 * Set anew whenever the provider's value changes, because `Page` reads the context. A test must
 * therefore read `engine` after each step; a function taken from it earlier belongs to an older
 * render.
 */
let engine: React.ContextType<typeof PopoverContext>;

function Page() {
  engine = useContext(PopoverContext);
  return null;
}

const info = {
  childMeasurements: { x: 16, y: 100, width: 200, height: 40 },
  defaultPopoverPosition: 'below',
} as const;

/** Starts a tour and gives what its owner hears. */
async function startTour(tourPopovers: string[], start = engine.startTour, isPatient = false) {
  // The list is returned while the tour still runs, so callbacks that come later show up in what
  // the test already holds.
  const news: unknown[] = [];
  await act(async () =>
    start({
      tourPopovers,
      isPatient,
      onCompleteTour: () => news.push('completed'),
      onDismissTour: () => news.push('dismissed'),
      onRemindLater: () => news.push('later'),
      onCloseTour: (end) => news.push(end),
    }),
  );
  return news;
}

const show = (content: PopoverContent) =>
  act(async () => engine.calculateAndShowPopover(info, content));
/**
 * The card shrinks before the next popover, the exit dialog or the end of the tour is dispatched,
 * so time has to pass before the result can be checked.
 */
const press = async (testID: string) => {
  await fireEvent.press(screen.getByTestId(testID));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};
const CLOSED = { closedByChildPressed: false };

beforeEach(async () => {
  jest.useFakeTimers();
  await renderInKit(
    <PopoverProvider>
      <Page />
    </PopoverProvider>,
  );
});
afterEach(() => jest.useRealTimers());

// The impatient tour is closed by its timer well within the minute. For the patient one the effect
// returns before it sets a timer, so nothing is heard and 'pill' is still awaited.
test.each([
  [false, [CLOSED]],
  [true, []],
])(
  'a tour whose element isn’t there waits for it if it is patient (%p)',
  async (isPatient, news) => {
    const heard = await startTour(['pill'], engine.startTour, isPatient);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(heard).toEqual(news);
    expect(engine.willBeActive('pill')).toBe(isPatient);
  },
);

test('a tour leads from one popover to the next and tells when it was seen', async () => {
  const news = await startTour(['pill', 'card']);
  // `willBeActive` also needs the overlay to be loaded, so the true here shows that the import has
  // finished.
  expect([engine.willBeActive('pill'), engine.willBeActive('card')]).toEqual([true, false]);
  await show({ header: 'Your points' });
  expect([engine.isActive('pill'), engine.popoverModalActive]).toEqual([true, true]);

  await press('popover-card-next-button');
  expect(engine.willBeActive('card')).toBe(true);
  await show({ header: 'Your card' });
  expect(screen.getByText('Your card')).toBeTruthy();
  // Going on hides one card and prepares the next without calling the owner.
  expect(news).toEqual([]);

  await press('popover-card-next-button');
  // The last card's button ends the tour through `endTour`, which makes the owner's choice known
  // first and closes the tour after it.
  expect(news).toEqual(['completed', CLOSED]);
  expect(engine.popoverModalActive).toBe(false);
});

// The two buttons end the tour with their own callback before the closing one. The cross ends
// nothing: the popover's index was kept while the dialog stood, so the same card grows back.
test.each([
  ['popover-exit-modal-primary-button', ['later', CLOSED]],
  ['popover-exit-modal-secondary-button', ['dismissed', CLOSED]],
  ['popover-exit-modal-close-button', []],
])('a press beside the card asks what is to become of the tour: %s', async (choice, expected) => {
  const news = await startTour(['pill']);
  await show({ header: 'Your points' });
  await press('popover-mask');
  expect(screen.queryByText('Your points')).toBeNull();
  expect(news).toEqual([]);

  await press(choice);
  expect(news).toEqual(expected);
  expect(screen.queryByText('Your points') !== null).toBe(expected.length === 0);
});

test('only an element that does something can be pressed, and that ends the tour', async () => {
  const news = await startTour(['pill']);
  await show({ header: 'Your points' });
  expect(screen.queryByTestId('popover-highlight')).toBeNull();

  // Showing again while the card is on screen only replaces its content and place; the tour
  // doesn't move on and the card doesn't grow anew.
  await show({ header: 'Your points', onChildPress: () => news.push('opened') });
  await press('popover-highlight');
  // Leaving by the element skips the animation, so `endTour` runs through at once: the press, then
  // the close. `onCompleteTour` is called only after that, the reverse of the order at the last
  // card's button.
  expect(news).toEqual(['opened', { closedByChildPressed: true }, 'completed']);
});

test('a tour whose element never comes into view ends by itself, once', async () => {
  const news = await startTour(['pill']);
  await act(() => jest.advanceTimersByTimeAsync(4900));
  expect(news).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  // One entry, though much more time has passed: ending the tour clears the next index, and
  // `exitTour` does nothing when no tour runs.
  expect(news).toEqual([CLOSED]);
  expect(engine.willBeActive('pill')).toBe(false);
});

test('a tour ends the one before it, also from a function as old as the page', async () => {
  // Taken before any tour has begun, when its own render knew of none. It can still end the first
  // tour because it goes through a ref that holds the latest `exitTour`.
  const { startTour: startLater } = engine;
  const first = await startTour(['pill']);
  await show({ header: 'Your points' });
  await startTour(['card'], startLater);
  expect(first).toEqual([CLOSED]);
  expect(engine.willBeActive('card')).toBe(true);
});
