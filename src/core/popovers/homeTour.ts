import { selectShouldSeeSpendDownPopover } from '@/core/onboarding/onboardingSelectors';
import { updateShouldSeeSpendDownPopover } from '@/core/onboarding/onboardingSlice';
import { freeSequencerImperatively } from '@/core/sequencer/turns';
import { vantuStore } from '@/core/store/vantuStore';
import { THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';

const SPEND_DOWN = 'spend-down-user-onboarding';

/** The spend-down popover, once. It stays due until the element it points at is on the page. */
export async function chooseHomePopovers(candidates: readonly string[]): Promise<string[]> {
  const isDue = await shouldShowSpendDownCrossSellPopover();
  if (!isDue || !candidates.includes(SPEND_DOWN)) return [];
  dispatchShouldSeeSpendDownPopover(false);
  return [SPEND_DOWN];
}

/** Whoever went where the popover pointed is left alone there for a while. */
export const handOnHomeTurn = (end?: { closedByChildPressed: boolean }) =>
  freeSequencerImperatively({
    module: 'popovers',
    screen: 'Balance',
    delayBeforeFreeingSequencer: end?.closedByChildPressed ? THIRTY_SEC_IN_MS : undefined,
  });

export const shouldShowSpendDownCrossSellPopover = async (): Promise<boolean> =>
  selectShouldSeeSpendDownPopover(vantuStore.store.getState());

export const dispatchShouldSeeSpendDownPopover = (shouldSee: boolean) =>
  vantuStore.store.dispatch(updateShouldSeeSpendDownPopover(shouldSee));
