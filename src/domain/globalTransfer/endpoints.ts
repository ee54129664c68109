/** How far money sent abroad has come. */
export type GlobalTransferStatus = 'STARTED' | 'PENDING' | 'COMPLETED' | 'CANCELED';

export type CurrencyAmount = { value: number; currency_code: string };

/** Money sent abroad, as its transaction tells of it. */
export type GlobalTransferDetails = {
  reference_number: string;
  status: GlobalTransferStatus;
  status_updated_at?: string;
  /** How the money reaches the receiver, such as "WILL_CALL" or "BANK_DEPOSIT". */
  service_option_code: string;
  /** The bank, wallet or chain of shops that pays it out. */
  service_option_routing_name?: string;
  expected_delivery_date?: string;

  receiver_name?: string;
  destination_country_name?: string;
  /** What the customer paid; the total is the amount and the fees. */
  send_amount?: Partial<Record<'amount' | 'fees' | 'total', CurrencyAmount>>;
  /** What arrives; the total is the amount less the fees. */
  receive_amount?: Partial<Record<'amount' | 'fees' | 'total', CurrencyAmount>>;
  /** What one dollar buys. */
  fx_rate?: number;
};
