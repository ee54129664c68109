import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { ReferralCampaignContent } from '@/domain/referAFriend/endpoints';

export const POINTS_BASE_URL = 'rewards/v1';

/** What the points service takes and answers, below `POINTS_BASE_URL`. */
export const POINTS_PATHS = {
  /** Takes `user_id` and `mode`. */
  USER_CAMPAIGNS: '/campaigns',
  /** Takes `user_id`. */
  LEDGER_SUMMARY: '/ledger/summary',
} as const;

/** In points. */
export type PointsLedgerSummary = { available_balance: number };

/** A text, or a link with its text. */
export type CampaignDisclaimerPart = string | { copy: string; link: string };

/** Promises points for using an item of the cash-control menu. */
export type BonusTile = {
  campaign_id: string;
  end_time_utc: string;
  subtitle?: string;
  interstitial?: { disclaimer?: CampaignDisclaimerPart[] };
  payout_details: { amount: number; cashControlItem?: string };
};

/** Leads a customer through the first steps with a product. */
export type ActivationChecklistCampaign = {
  campaign_id: string;
  product: EnrollmentKey;
  title: string;
  subtitle: string;
  cta_text: string;
  /** Each is known by what it opens. */
  steps: { cta_action: string; completed: boolean }[];
};

/** A text, or words that lead on; only some kinds of places are known. */
export type BonusDetailPart =
  string | { copy: string; action_type: 'DISCOVER' | 'VANTU_CASH_ONBOARDING' | (string & {}) };

/** One thing that a bonus brings, told otherwise where the customer has an account or is in a checkout. */
export type BonusDetail = {
  title: string;
  content: BonusDetailPart[];
  content_vantu_cash_alternate?: BonusDetailPart[];
  content_ecom_alternate?: BonusDetailPart[];
};

/** Points for the first purchase with the wallet. */
export type WalletWelcomeBonus = {
  campaign_id: string;
  header?: string;
  title: string;
  subtitle: string;
  logo_url: string;
  end_time_utc: string;
  /** Dollars that one purchase has to reach. */
  spend_threshold?: number;
  /** In points. */
  payout_details?: { amount: number };
  /** The page that tells all about it. */
  interstitial?: {
    header?: string;
    title?: string;
    subtitle?: string;
    details?: BonusDetail[];
    disclaimer?: CampaignDisclaimerPart[];
  };
};

/** The more the wallet is used, the more points it earns. */
export type WalletTieredBonus = { campaign_id: string; title: string };

export type CryptoPromoTile = {
  campaign_id: string;
  title: string;
  /** The amount, as it is shown. */
  unlock_amount_text: string;
  details: string;
};

/** More points for a while, announced on a screen of its own. */
export type BoostCampaign = { campaign_id: string };

/** A task on the home screen that invites to refer a friend. */
export type CarouselTaskCampaign = {
  campaign_id: string;
  ui_item_id: string;
  /** The name of the referral campaign, as `linked_id` is its id. */
  key: string;
  linked_id: string;
  header: string;
  subheader: string;
  /** The name of a route. */
  setting_linked_page: string;
  task_days_on_display?: number;
  task_days_off_display?: number;
};

/** A campaign that runs for the customer; of these, only referrals bring texts of their own. */
export type PromoTileCampaign = {
  campaign_id: string;
  campaign_name?: string;
  campaign_content?: ReferralCampaignContent;
};

/** The customer's campaigns, one list for each kind. */
export type UserCampaigns = {
  bonus_tiles?: BonusTile[];
  checklists?: ActivationChecklistCampaign[];
  welcome_bonus?: WalletWelcomeBonus[];
  wallet_tiered_bonus?: WalletTieredBonus[];
  crypto_promos?: CryptoPromoTile[];
  balance_interstitial?: BoostCampaign[];
  carousel_tasks?: CarouselTaskCampaign[];
  promo_tiles?: PromoTileCampaign[];
};
