export const CardState = {
  /** The one that can pay. */
  Active: 'ACTIVE',
  /** Frozen by the customer. */
  Blocked: 'BLOCKED',
  Terminated: 'TERMINATED',
} as const;
export type CardState = (typeof CardState)[keyof typeof CardState];

export const CardTrackingState = {
  Processing: 'ORDERED',
  Shipped: 'SHIPPED',
  Arrived: 'ARRIVED',
} as const;
export type CardTrackingState = (typeof CardTrackingState)[keyof typeof CardTrackingState];

export type CardShipmentTracking = { shipmentData: { status: CardTrackingState } };

/** The design of the card that builds credit. */
export const BUILDER_CARD = 'vantu_builder';

/** A debit card of the checking account. */
export type BankingDebitCard = {
  /** Contains the id of the card from the store, where it came from one. */
  card_id: string;
  /** Any other belongs to a card that is on its way, or waiting in its envelope. */
  state: CardState | (string & {});
  /** Cards in the purse have a type of their own. */
  type: 'VIRTUAL' | (string & {});
  /** Its design. */
  card_product_token?: string;
  /** By which the card processor knows it. */
  card_token: string;
  last_four: string;
  /** ISO date and time. */
  created_on: string;
  reported_lost_stolen?: boolean;
  /** It never arrived. */
  reported_missing?: boolean;
  reported_damaged?: boolean;
  /** Works until the permanent card arrives. */
  is_temporary?: boolean;
  /** While it is on its way. */
  shipment?: { status: CardTrackingState };
  /** Opens the page that shows the card's number. */
  client_access_token?: string;
};

/** A card of one pocket that exists in the app alone. */
export type PocketVirtualCard = Pick<
  BankingDebitCard,
  'state' | 'card_product_token' | 'last_four' | 'client_access_token'
>;

/** Opens the card processor's page once. */
export type MarqetaTokenPair = { one_time_use_token: string; user_token: string };
