export const POINTS_BASE_URL = 'rewards/v1';

/** What the points service takes and answers, below `POINTS_BASE_URL`. */
export const POINTS_PATHS = {
  /** Takes `user_id` and `mode`. */
  USER_CAMPAIGNS: '/campaigns',
} as const;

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

/** The customer's campaigns, one list for each kind. */
export type UserCampaigns = { bonus_tiles?: BonusTile[] };
