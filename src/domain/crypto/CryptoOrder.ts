type CryptoLeg = { currency: string; type: 'POCKET' | 'CRYPTOCURRENCY' };

/** A buy goes from a pocket into a coin, a sell the other way. */
export type CryptoOrder = {
  order_id?: string;
  quote_id: string;
  /** "RECURRING" for a buy that repeats by itself. */
  order_type: string;
  /** "IN_PROGRESS", "CANCELED", or any other for one that is done. */
  status: string;
  source: CryptoLeg;
  destination: CryptoLeg;
  /** Dollars. */
  total_amount: number;
  created_at: string;
  /** The banking transaction that paid for it, or that it paid. */
  finxact_transaction_id?: string;
};
