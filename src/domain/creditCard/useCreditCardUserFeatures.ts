import type { CreditCardUserFeature } from './endpoints';
import { useCreditCardAccount } from './useCreditCardAccount';

/** What the customer may do with the card account; `feature` answers for the key that is given. */
export function useCreditCardUserFeatures(key?: CreditCardUserFeature) {
  const { account, ...others } = useCreditCardAccount();
  const userFeatures = account?.user_features;
  return { ...others, userFeatures, feature: key !== undefined && Boolean(userFeatures?.[key]) };
}
