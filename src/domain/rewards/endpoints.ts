import type { Coordinates } from '@/core/store/slices/userSlice';

export const OFFERS_BASE_URL = 'offers/v1';

/** What the offers service takes and answers, below `OFFERS_BASE_URL`. */
export const OFFERS_PATHS = {
  /** Takes `user_id`. */
  REWARDS_OFFERS: '/rewards',
  /** Switches an offer on or off that the customer chooses by a tap. */
  VANTU_TAP_OFFER: '/vantu-tap',
  KARD_ATTRIBUTIONS: '/kard/attributions',
  /** Takes `user_id` and, as `q`, the JSON text of a position. */
  UPSIDE_OFFERS: '/upside',
  CLAIM_UPSIDE_OFFER: '/upside/claim',
  UNCLAIM_UPSIDE_OFFER: '/upside/unclaim',
} as const;

export type UpsideDiscount = {
  /** Of fuel; its prices are dollars a gallon. */
  grade?: string;
  fuelSignPrice?: { amount: number };
  discountPerGallon?: { amount: number };
  /** A fraction. */
  percentOff?: number;
  /** For a discount that has neither. */
  detailText?: string;
};

/** Cash back at a place near the customer. */
export type UpsideOffer = {
  offer_id: string;
  offer_category: 'GAS' | 'RESTAURANT' | 'CONVENIENCE_STORE';
  merchant_name: string;
  merchant_logo_url?: string;
  location: { uuid: string; geolocation: Coordinates };
  /** Miles. */
  proximity: number;
  /** The customer has claimed it. */
  isActive: boolean;
  discounts: UpsideDiscount[];
  /** When a claimed offer runs out. */
  offer_generated_expires_time?: string;
  /** Another gas offer, which is claimed along with this one. */
  consecutive_offer?: { offer_id: string; merchant_name: string };
};

export type UpsideOffersReply = {
  offers?: (Omit<UpsideOffer, 'discounts'> & { discounts?: UpsideDiscount[] })[];
};

export type UpsideClaim = {
  upside_offer_id: string;
  upside_location_id: string;
  /** When the customer pressed, as an ISO date-time. */
  accepted_at: string;
  /** The id of the consecutive offer. */
  additional_offers?: string[];
};

/** The type of the refusal when no more can be claimed today. */
export const DAILY_LIMIT_REACHED = 'DAILY_LIMIT_REACHED';

export type VantuTapChoice = { offer_id: string; is_active: boolean };

/** Which card-linked offers the customer was shown, and where. */
export type KardAttribution = { user_id: string; offer_ids: string[]; subtype: string };

export type QualificationDetail = { order?: number; qualification_detail: string };

type OfferStats = { activation_count?: number };

/** Cash back at a shop, either by itself or once the customer has chosen it. */
export type RewardOffer = {
  offer_id: string;
  merchant_name: string;
  merchant_logo_url?: string;
  banner_img_url?: string;
  /** The offer in a few words. */
  offer_details: string;
  /** None, or empty, for one without an end. */
  offer_end_date?: string;
  offer_qualification_details?: QualificationDetail[];
  is_active?: boolean;
  /** Either name may say it. */
  is_featured?: boolean;
  featured?: boolean;
  priority?: number;
  featured_priority?: number;
  category?: string;
  category_priority?: number;
  /** "PERCENT", or an amount of dollars. */
  reward_type: string;
  /** A fraction for a "PERCENT" offer, otherwise dollars. */
  user_reward_amount?: number;
  /** A fraction. */
  percentage?: number;
  location_type?: string;
  locations?: unknown[];
  website_url?: string;
  offer_cap: number;
  offer_cap_reached?: boolean;
  cap_reset_date?: string;
  is_redeemable_once?: boolean;
  user_type?: string;
  pillbox_text?: string;
  should_count_down?: boolean;
  stats?: OfferStats;
};

/** Ends when so many customers have taken it. */
export type ExplodingOffer = {
  offer_id: string;
  offer_title: string;
  offer_end_datetime: string;
  selection_method?: string;
  merchant_logo_url?: string;
  banner_img_url?: string;
  priority?: number;
  remaining_entries: number;
  offer_details: string;
  category?: string;
  /** A fraction. */
  percentage?: number;
};

/** Shown to customers without Plus, who can't have it yet. */
export type LockedOffer = {
  linked_offer_id: string;
  merchant_name: string;
  offer_text: string;
  merchant_logo_url?: string;
  banner_img_url?: string;
  priority?: number;
  category?: string;
  /** A fraction. */
  percentage?: number;
};

/** What customers with Plus get back at Grovane. */
export type VantuGrovaneOffer = {
  offer_id: string;
  offer_details?: string;
  merchant_name?: string;
  merchant_logo_url?: string;
  /** The rate as a text, such as "3%". */
  reward_program: string;
  is_enrolled: boolean;
  offer_cap_reached: boolean;
  cap_reset_date?: string;
  category?: string;
  stats?: OfferStats;
};

type PunchCard = { name: string; checked: number; target: number; complete: boolean };

/** An offer with steps that lead to its reward. */
export type TileOffer = {
  tile_offer_id: string;
  offer_eyebrow?: string;
  offer_title: string;
  offer_qualification_details?: QualificationDetail[];
  terms?: { copy?: string; link?: string };
  punch_cards?: PunchCard[];
};

export type CouponOfferAction =
  | 'NONE'
  | 'ADD_MONEY'
  | 'SEND_MONEY'
  | 'SET_UP_DIRECT_DEPOSIT'
  | 'VANTU_CASH_ONBOARDING'
  | 'ACTIVATE'
  | 'CONTINUE'
  | 'VIEW_SAVINGS'
  | 'CARD_SWITCH';

/** A promotion of the tab "Discover", which a sheet explains. */
export type CouponOffer = {
  /** Stays the same from visit to visit. */
  offer_id: string;
  offer_title: string;
  offer_subtitle?: string;
  offer_end_date: string;
  logo?: string;
  offer_qualification_details?: QualificationDetail[];
  /** Dollars spent or received, and the dollars they bring. */
  tiers?: { lower: number; upper?: number; amount: number }[];
  table_title?: string;
  punch_cards?: (PunchCard & { checked_color?: string; reward_values?: string[] })[];
  terms?: { copy?: string; link: string };
  offer_action: CouponOfferAction;
  /** The name of a route, for "CONTINUE". */
  cta_linked_page?: string;
  sheet_cta_text?: string;
  /** Campaigns with rules of their own. */
  tag?: 'BANKING_REFER_A_FRIEND' | 'CRYPTO_XSELL_PROMO' | (string & {});
};

/** Where on "Discover" a tile stands: among the promotions, or among what else there is. */
export type DisplaySection = 'BONUS' | 'MORE_FROM_VANTU';

/** All offers that a customer can earn with, but for those nearby. */
export type RewardsOffersV2 = {
  client_display: {
    upside_promo_tile?: { headerV2?: string; display_sections?: DisplaySection[] };
    /** There for customers who may be offered an account with rewards on gas. */
    crosssell_gas_rewards_tile?: { headerV2?: string };
  };
  kard: { offers: RewardOffer[] };
  vantu_tap: { offers: RewardOffer[] };
  exploding: { explodingOffers: ExplodingOffer[] };
  locked: { lockedOffers: LockedOffer[] };
  grovane_offer?: VantuGrovaneOffer;
  tile_offers: TileOffer[];
  promotions: CouponOffer[];
};
