import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { InvestAmountType, InvestRecurringFrequency, InvestSide } from './endpoints';

/** An order at the market's price that the customer is still putting together. */
export type InvestPendingOrder = {
  side: InvestSide;
  symbol: string;
  /** Dollars; of a sale of all shares, what they are worth. */
  amount: number;
  amountType: InvestAmountType;
  /** The buy repeats by itself. */
  recurring: boolean;
  frequency: InvestRecurringFrequency;
  /** Pays for a buy, a pocket or a saved debit card; the pocket that a sale goes to. */
  sourceOrDestinationAccount?: TransferAccount;
};

export const NO_INVEST_ORDER: InvestPendingOrder = {
  side: 'BUY',
  symbol: '',
  amount: 0,
  amountType: 'NOTIONAL',
  recurring: false,
  frequency: 'WEEKLY',
};
