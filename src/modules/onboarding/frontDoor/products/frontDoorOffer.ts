/*
 * Turns the front door's switches into an ordered list of products, and into the properties that
 * analytics gets. Both come from the same function, so the report follows the offer.
 */
import { ANALYTICS_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';

export type FrontDoorSwitches = {
  isNewFrontDoorPresentationEnabled: boolean;
  isCreditCardFrontDoorOnboardingEnabled: boolean;
  isCreditScoreFrontDoorOnboardingEnabledV2: boolean;
};

/** The products to start with, the first one first. */
export function productsAtFrontDoor(switches: FrontDoorSwitches): ProductType[] {
  const { VANTU_BANKING, VANTU_CREDIT_CARD, VANTU_CREDIT_INSIGHTS, TAMLO } = PRODUCT_TYPES;
  // Each presentation ignores the switch of the other: with all three on, the list is banking and
  // credit card, and the credit score switch has no effect.
  if (switches.isNewFrontDoorPresentationEnabled) {
    return switches.isCreditCardFrontDoorOnboardingEnabled
      ? [VANTU_BANKING, VANTU_CREDIT_CARD]
      : [VANTU_BANKING];
  }
  return switches.isCreditScoreFrontDoorOnboardingEnabledV2
    ? [VANTU_BANKING, VANTU_CREDIT_INSIGHTS, TAMLO]
    : [VANTU_BANKING, TAMLO];
}

/** What the front door offers, as analytics knows it. */
export const getFrontDoorAnalyticsProperties = (switches: FrontDoorSwitches) => ({
  Version: switches.isNewFrontDoorPresentationEnabled ? 3 : 2,
  ProductTypes: productsAtFrontDoor(switches).map((product) => ANALYTICS_PRODUCT_TYPE_MAP[product]),
});
