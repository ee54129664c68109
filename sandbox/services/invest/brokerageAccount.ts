import type {
  InvestAccountDetails,
  InvestBeneficiary,
  InvestRecurringOrderDetails,
  InvestTrustedContact,
} from '@/domain/invest/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { type Asset, findAsset } from '../marketData/assets.ts';
import { exchangeOf } from '../marketData/exchange.ts';
import { type PlacedOrder, pastOrdersOf } from './pastOrders.ts';

/** Shares, and the cents that were paid for them. */
export type Holding = { shares: number; paid: number };

/** Those who began before today. */
const HOLDERS = ['everything', 'invests'];

export const accountOf = perCustomer((customer) => ({
  details: { status: 'OPEN', pattern_day_trades: 0, pdt_restricted: false } as InvestAccountDetails,
  /** By symbol. */
  holdings: new Map<string, Holding>(
    HOLDERS.includes(customer.situation)
      ? [
          ['HRBR', { shares: 12, paid: 46_800 }],
          ['GRV', { shares: 4.5, paid: 40_250 }],
        ]
      : [],
  ),
  /** The latest first. */
  orders: pastOrdersOf(customer) as PlacedOrder[],
  recurring: [] as InvestRecurringOrderDetails[],
  /** The symbols of what the customer follows. */
  watchlist: HOLDERS.includes(customer.situation) ? ['VOLT', 'ALLS', 'GRV'] : [],
  beneficiaries: [] as InvestBeneficiary[],
  trustedContact: undefined as InvestTrustedContact | undefined,
}));

/** For tests and developers. Shares are counted by symbol. */
export type InvestChange = {
  isMarketOpen?: boolean;
  account?: InvestAccountDetails;
  shares?: Record<string, number>;
};

export function changeInvest(customer: Customer, change: InvestChange) {
  const { isMarketOpen, account, shares = {} } = change;
  if (isMarketOpen !== undefined) exchangeOf(customer).isOpen = isMarketOpen;
  Object.assign(accountOf(customer).details, account);
  for (const [symbol, count] of Object.entries(shares)) {
    const paid = Math.round(requireShare(symbol).now * count);
    accountOf(customer).holdings.set(symbol, { shares: count, paid });
  }
}

export function requireShare(symbol: string): Asset {
  const asset = findAsset(symbol);
  if (asset?.type !== 'equities') throw notFound('INSTRUMENT_NOT_FOUND');
  return asset;
}

/** Shares are counted to the eighth decimal. */
export const toShares = (amount: number) => Math.round(amount * 1e8) / 1e8;

/** Changes what is held, by shares and by the cents that were paid for them. */
export function move(customer: Customer, symbol: string, change: number, cents: number) {
  const { holdings } = accountOf(customer);
  const before = holdings.get(symbol) ?? { shares: 0, paid: 0 };
  const shares = toShares(before.shares + change);
  // Shares that are sold take along their part of what all have cost.
  const paid = change > 0 ? before.paid + cents : (before.paid * shares) / before.shares;
  if (shares > 0) holdings.set(symbol, { shares, paid: Math.round(paid) });
  else holdings.delete(symbol);
}
