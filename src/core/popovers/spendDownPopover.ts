import { selectShouldSeeSpendDownPopover } from '@/core/onboarding/onboardingSelectors';
import { updateShouldSeeSpendDownPopover } from '@/core/onboarding/onboardingSlice';
import { vantuStore } from '@/core/store/vantuStore';

export const shouldShowSpendDownCrossSellPopover = async (): Promise<boolean> =>
  selectShouldSeeSpendDownPopover(vantuStore.store.getState());

export const dispatchShouldSeeSpendDownPopover = (shouldSee: boolean) =>
  vantuStore.store.dispatch(updateShouldSeeSpendDownPopover(shouldSee));
