/** An order to buy or sell. */
export type InvestTransaction = {
  id: string;
  side: 'BUY' | 'SELL';
  transaction_date?: string;
  /** Dollars. */
  amount?: number;
  client_display?: { title?: string; description?: string };
  logo?: { composite?: string };
  /** These four name the banking transaction, or the hold, that the order is tied to. */
  trn_id?: string;
  trn_sequence_number?: number;
  hold_id?: string;
  type?: string;
};
