import type { Utms } from '@/core/store/slices/utmsSlice';

/** By which customers come to checking for the sake of credit builder. */
export const CREDIT_BUILDER_CAMPAIGNS = [
  'X_SELL_TO_DDA_VIA_DISCOVER_TAB_SHOWCASE_CREDIT_BUILDER_2025_01',
  'BNKG_AFFILIATE_CREDIT_BUILDER_NA_NA_2902010_NA_TAMLO',
];

const toCreditCard = (utm_content: string): Utms => ({
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: 'x_sell_to_credit_card',
  utm_content,
});

export const X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_MORE = toCreditCard('discover_more');
export const X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_FEATURED_TILE =
  toCreditCard('discover_featured_tile');
