import type { Coordinates } from '@/core/store/slices/userSlice';

export const OFFERS_BASE_URL = 'offers/v1';

/** What the offers service takes and answers, below `OFFERS_BASE_URL`. */
export const OFFERS_PATHS = {
  /** Takes `user_id` and, as `q`, the JSON text of a position. */
  UPSIDE_OFFERS: '/upside',
} as const;

type UpsideDiscount = {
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
};

export type UpsideOffersReply = { offers: UpsideOffer[] };
