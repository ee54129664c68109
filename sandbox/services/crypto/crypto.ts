import { subHours } from 'date-fns';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CRYPTO_BASE_URL,
  CRYPTO_PATHS,
  type CryptoPortfolio,
  type CryptoPortfolioBalancePoint,
  type CryptoPortfolioCurrency,
} from '../../../src/domain/crypto/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { percentChange, toDollars } from '../../framework/money.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** In cents: what was paid, what it was worth yesterday and what it is worth now. */
const HOLDINGS = [
  { type: 'BTC', amount: 0.0145, paid: 98_000, yesterday: 101_200, now: 103_440 },
  { type: 'ETH', amount: 0.12, paid: 45_000, yesterday: 41_900, now: 41_565 },
];

const sum = (key: 'yesterday' | 'now') => HOLDINGS.reduce((all, each) => all + each[key], 0);
const currencies: CryptoPortfolioCurrency[] = HOLDINGS.map(
  ({ type, amount, paid, yesterday, now }) => ({
    cryptocurrency_type: type,
    cryptocurrency_amount: amount,
    usd_value: toDollars(now),
    total_change_amount_usd: toDollars(now - paid),
    total_change_percent: percentChange(paid, now),
    period_change_amount_usd: toDollars(now - yesterday),
    period_change_percent: percentChange(yesterday, now),
    average_price: toDollars(paid) / amount,
  }),
);

/** A steady day. */
const historyOf = ({ clock }: Customer): CryptoPortfolioBalancePoint[] =>
  Array.from({ length: 25 }, (_, hour) => {
    const value = Math.round(sum('yesterday') + ((sum('now') - sum('yesterday')) * hour) / 24);
    return {
      as_of_ts: subHours(clock.now(), 24 - hour).toISOString(),
      usd_value: toDollars(value),
      usd_change: toDollars(value - sum('yesterday')),
      percent_change: percentChange(sum('yesterday'), value),
    };
  });

export const crypto: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CRYPTO_BASE_URL}`,
  routes: [
    get<CryptoPortfolio>(
      CRYPTO_PATHS.PORTFOLIO,
      forOwnAccount('vantu_crypto', 'cryptoId', ({ customer, query }) => ({
        usd_value: toDollars(sum('now')),
        currency_data: currencies,
        historical_balances: query.period ? historyOf(customer) : [],
      })),
    ),
  ],
};
