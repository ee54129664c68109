import { isAvailableAsync, requestReview } from 'expo-store-review';

export type ReviewFacility = {
  /** Whether the store's own sheet was asked for; what the customer does there stays unknown. */
  RequestInAppReview: () => Promise<boolean>;
};

export const storeReview: ReviewFacility = {
  async RequestInAppReview() {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
};
