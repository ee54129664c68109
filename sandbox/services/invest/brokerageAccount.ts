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
import { boughtLongAgo, type Holding } from '../marketData/holdings.ts';
import { priceAt } from '../marketData/prices.ts';
import { type PlacedOrder, pastOrdersOf } from './pastOrders.ts';

/** Those who began before today. */
const HOLDERS = ['everything', 'invests'];

export const accountOf = perCustomer((customer) => ({
  details: { status: 'OPEN', pattern_day_trades: 0, pdt_restricted: false } as InvestAccountDetails,
  /** By symbol. */
  holdings: new Map<string, Holding>(
    HOLDERS.includes(customer.situation)
      ? [
          ['HRBR', boughtLongAgo(customer.clock.now(), 12, 46_800)],
          ['GRV', boughtLongAgo(customer.clock.now(), 4.5, 40_250)],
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
    const at = customer.clock.now();
    const paid = Math.round(priceAt(requireShare(symbol), at) * count);
    accountOf(customer).holdings.set(symbol, [{ at, amount: count, paid }]);
  }
}

export function requireShare(symbol: string): Asset {
  const asset = findAsset(symbol);
  if (asset?.type !== 'equities') throw notFound('INSTRUMENT_NOT_FOUND');
  return asset;
}
