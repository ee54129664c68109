import type { CombinedTransactionsReply, LifetimeValues } from '@/domain/transactions/endpoints';
import { LIFETIME_REWARD_TRN_CODES } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { entriesOf } from './ledger.ts';
import { toPage } from './transactions.ts';

const { INTEREST_POSTING, CARD_AUTO_SAVE, ...REWARDS } = LIFETIME_REWARD_TRN_CODES;

/** What an account earned its customer, by kind. Bonuses are cash back, too. */
const CATEGORIES: Record<string, string[]> = {
  cashback: Object.values(REWARDS),
  interests: [INTEREST_POSTING],
  roundups: [CARD_AUTO_SAVE],
};

/** Also what went back with a refund. */
const earnings = (customer: Customer, codes: string[]) =>
  entriesOf(customer).filter(
    ({ trn_code, is_debit }) =>
      (!is_debit || trn_code === REWARDS.KARD_CLAWBACK) && codes.includes(trn_code),
  );

export const dollarsEarnedBy = (customer: Customer, codes: string[]): number =>
  toDollars(
    earnings(customer, codes).reduce(
      (cents, { amount, is_debit }) => cents + (is_debit ? -1 : 1) * toCents(amount),
      0,
    ),
  );

export const valueShowcaseRoutes: Route[] = [
  get<LifetimeValues>('/transactions/lifetime-values', ({ customer }) => ({
    categories: Object.entries(CATEGORIES).map(([category, codes]) => ({
      category,
      rewardsTotal: dollarsEarnedBy(customer, codes),
    })),
    percentile: customer.situation === 'earns rewards' ? 0.995 : 0.4,
  })),
  get<CombinedTransactionsReply>('/transactions/value-showcase', ({ customer, query }) => {
    const { category, ...page } = query;
    const codes = CATEGORIES[category ?? ''] ?? Object.values(CATEGORIES).flat();
    return toPage(earnings(customer, codes), page);
  }),
];
