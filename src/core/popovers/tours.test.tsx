import { act, render } from '@testing-library/react-native';
import type { TourPayload } from 'vantu-ui/organisms/popover/popoverTypes';
import { selectShouldSeeSpendDownPopover } from '@/core/onboarding/onboardingSelectors';
import {
  freeSequencer,
  selectActiveModule,
  uiModuleSequence,
} from '@/core/sequencer/uiSequencerSlice';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { dispatchShouldSeeSpendDownPopover } from './homeTour';
import { config } from './popovers';
import { type TourConfig, TourProvider, useRegisterPopover, useTriggerTour } from './tours';

let triggerTour: (productType: string) => Promise<void>;
const showTour = jest.fn<void, [TourPayload]>();

function Home() {
  triggerTour = useTriggerTour();
  return null;
}
function Element({ popoverId }: { popoverId: string }) {
  useRegisterPopover(popoverId);
  return null;
}

/** Shows home with some elements, at the point where popovers have their turn. */
async function showHome(popoverIds: string[], tours: TourConfig = config) {
  vantuStore.setStore(createStore());
  for (const module of uiModuleSequence.Balance.slice(0, 5)) {
    vantuStore.store.dispatch(freeSequencer({ screen: 'Balance', module }));
  }
  dispatchShouldSeeSpendDownPopover(true);
  await render(
    <TourProvider config={tours} showTour={showTour} getFeatureFlags={() => []}>
      <Home />
      {popoverIds.map((popoverId) => (
        <Element key={popoverId} popoverId={popoverId} />
      ))}
    </TourProvider>,
  );
}
const turn = () => selectActiveModule('Balance')(vantuStore.store.getState());
const isDue = () => selectShouldSeeSpendDownPopover(vantuStore.store.getState());

beforeEach(() => showTour.mockClear());
afterEach(() => jest.useRealTimers());

test('home shows the spend-down popover once, and then hands its turn on', async () => {
  await showHome(['spend-down-user-onboarding', 'points-pill']);
  expect(turn()).toBe('popovers');
  await act(() => triggerTour('vantu_banking'));
  expect(showTour.mock.lastCall?.[0].tourPopovers).toEqual(['spend-down-user-onboarding']);
  expect([isDue(), turn()]).toEqual([false, 'popovers']);

  await showTour.mock.lastCall?.[0].onCloseTour({ closedByChildPressed: false });
  expect(turn()).toBe('celebrations');
});

test('a popover whose element isn’t on the page stays due, and blocks nobody', async () => {
  await showHome(['points-pill']);
  await act(() => triggerTour('vantu_banking'));
  expect(showTour).not.toHaveBeenCalled();
  expect([isDue(), turn()]).toEqual([true, 'celebrations']);
});

test('whoever followed the popover is left alone for half a minute', async () => {
  jest.useFakeTimers();
  await showHome(['spend-down-user-onboarding']);
  await act(() => triggerTour('vantu_banking'));
  await showTour.mock.lastCall?.[0].onCloseTour({ closedByChildPressed: true });
  jest.advanceTimersByTime(29_999);
  expect(turn()).toBe('popovers');
  jest.advanceTimersByTime(1);
  expect(turn()).toBe('celebrations');
});

test('a tour shows what is on the page and unseen, and remembers by how it ended', async () => {
  const read: string[][] = [];
  await showHome(['e', 'c', 'b', 'a'], {
    order: ['a', 'b', 'c', 'd', 'e'],
    productTypes: [],
    maximumPopoversPerShowing: 2,
    minimumPopoversPerShowing: 1,
    readSeenPopovers: async () => ['a'],
    markTourAsRead: async (ids) => void read.push([...ids]),
    onRemindLater: async () => {},
  });
  await act(() => triggerTour('vantu_banking'));
  const tour = showTour.mock.lastCall?.[0];
  expect(tour?.tourPopovers).toEqual(['b', 'c']);
  tour?.onCompleteTour();
  tour?.onDismissTour();
  expect(read).toEqual([
    ['a', 'b', 'c'],
    ['a', 'b', 'c', 'e'],
  ]);
});
