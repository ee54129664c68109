export const CARD_ACTIVE = 'ACTIVE';

/** A debit card of the checking account. */
export type BankingDebitCard = {
  /** Contains the id of the card from the store, where it came from one. */
  card_id: string;
  /** `CARD_ACTIVE` for the one that can pay. */
  state: string;
  /** By which the card processor knows it. */
  card_token: string;
  last_four: string;
};

/** Opens the card processor's page once. */
export type MarqetaTokenPair = { one_time_use_token: string; user_token: string };
