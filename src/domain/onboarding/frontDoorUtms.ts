import { baseLogger } from '@/core/logger/baseLogger';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import type { Utms } from '@/core/store/slices/utmsSlice';

const logger = baseLogger.extend('Front Door');

const viaFrontDoor = (product: string): Utms => ({
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: `onboard_to_${product}`,
  utm_content: 'front_door',
});

/** What a product's application says of where it came from when it was chosen at the front door. */
export const TAMLO_VIA_FRONT_DOOR = viaFrontDoor('wallet');
export const CREDIT_SCORE_VIA_FRONT_DOOR = viaFrontDoor('credit_score');
export const VANTU_CASH_VIA_FRONT_DOOR = viaFrontDoor('cash');
export const CREDIT_CARD_VIA_FRONT_DOOR = viaFrontDoor('credit_card');

const UTMS_OF: Partial<Record<ProductType, Utms>> = {
  [PRODUCT_TYPES.TAMLO]: TAMLO_VIA_FRONT_DOOR,
  [PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS]: CREDIT_SCORE_VIA_FRONT_DOOR,
  [PRODUCT_TYPES.VANTU_BANKING]: VANTU_CASH_VIA_FRONT_DOOR,
};

/** The credit card's onboarding adds its own. */
export function getUTMsForFrontDoor(productType: ProductType): Utms | undefined {
  const utms = UTMS_OF[productType];
  if (!utms) logger.error('No in-app front door UTMs', { productType });
  return utms;
}
