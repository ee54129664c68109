import { vantuStore } from '@/core/store/vantuStore';
import { clearDDACrossSell } from './onboardingSlice';

/** Called, not dispatched, when a customer leaves the offer of a checking account. */
export const onCrossSellExitStateCleanup = () => {
  vantuStore.store.dispatch(clearDDACrossSell());
};
