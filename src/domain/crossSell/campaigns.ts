import type { Utms } from '@/core/store/slices/utmsSlice';
import type { CrossSellEntryPoint, CrossSellTrigger } from './entryPoint';

/** What applications say of the place that won the customer. The others say nothing of their own. */
const CONTENT_OF: Partial<Record<CrossSellTrigger, string>> = {
  CANCELLED_LOAN: 'cancelled_loan',
  CASHBACK_BANNER: 'cashback',
  DEAL_DETAILS: 'deal',
  DISCOVER_TAB_SHOWCASE_BANKING: 'discover_tab_showcase_card',
  WALLET_ONLY_HOME_DDA_TILE: 'tamlo_only_home_tile',
  DISCOVER_TAB_CLAIM_CASH: 'discover_tab_showcase_claim_cash_2025_01',
  PAYMENT_CONFIRMATION: 'payment_confirmation',
  TAMLO_ECOMM_POST_SIGN_IN: 'tamlo_post_app_sign_in',
  REDEEM_POINTS_HALF_SHEET: 'redeem_points_half_sheet',
  DISCOVER_MORE_BANKING: 'discover_more_banking',
  POINTS_INFO_INTERSTITIAL: 'redeem_points_info_interstitial',
  TAMLO_GREEN_TICKET: 'tamlo_green_ticket',
  POS_GREEN_TICKET: 'pos_green_ticket',
  DISCOVER_TAB_GAS_REWARDS: 'discover_tab_showcase_gas_rewards_2025_01',
  REDEEM_POINTS_BRICK: 'redeem_points_brick',
  REDEEM_POINTS_TILE: 'redeem_points_tile',
  DISCOVER_TAB_CREDIT_BUILDER: 'discover_tab_showcase_credit_builder_2025_01',
  TAMLO_ECOM: 'tamlo_ecom',
  WELCOME_BONUS_TILE: 'welcome_bonus_tile',
  WELCOME_BONUS_CELEBRATION_MODAL: 'welcome_bonus_celebration_modal',
  WALLET_TO_DDA_COMPARISON_INTERSTITIAL: 'post_app_sign_in_v2',
  POINTS_INFO_CAROUSEL: 'points_info_carousel',
  POINTS_FEATURED_SHOWCASE_CARD: 'points_featured_showcase_card',
};

/** The campaign that an application for the checking account counts for. */
export function getUTMsByEntryPoint(entryPoint: CrossSellEntryPoint): Utms | undefined {
  const utm_content = contentOf(entryPoint);
  if (!utm_content) return undefined;
  return {
    utm_source: 'tamlo',
    utm_medium: 'in_app',
    utm_campaign: 'x_sell_to_dda',
    utm_content,
  };
}

function contentOf({ trigger, payload }: CrossSellEntryPoint) {
  if (trigger === 'DEBIT_REWARDS') {
    return payload?.debitRewardOfferData?.merchantName?.toLowerCase() === 'grovane'
      ? 'debit_rewards_grovane_cash_back_tile'
      : 'discover_debit_rewards';
  }
  if (trigger === 'POST_ONBOARDING') {
    return payload?.onboardingChannel === 'FRONT_DOOR' ? 'front_door' : undefined;
  }
  return CONTENT_OF[trigger];
}
