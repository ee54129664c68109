import type { CombinedTransactionsReply, LifetimeValues } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { entriesOf } from './ledger.ts';
import { toPage } from './transactions.ts';

/** What an account earned its customer, by kind. */
const CATEGORIES: Record<string, string> = {
  cashback: TRN_CODE.CASH_BACK,
  interests: TRN_CODE.INTEREST,
  roundups: TRN_CODE.ROUND_UP,
};

const earnings = (customer: Customer, codes: string[]) =>
  entriesOf(customer).filter(({ trn_code, is_debit }) => !is_debit && codes.includes(trn_code));

export const dollarsEarnedBy = (customer: Customer, code: string): number =>
  toDollars(earnings(customer, [code]).reduce((cents, { amount }) => cents + toCents(amount), 0));

export const valueShowcaseRoutes: Route[] = [
  get<LifetimeValues>('/transactions/lifetime-values', ({ customer }) => ({
    categories: Object.entries(CATEGORIES).map(([category, code]) => ({
      category,
      rewardsTotal: dollarsEarnedBy(customer, code),
    })),
    percentile: customer.situation === 'earns rewards' ? 0.995 : 0.4,
  })),
  get<CombinedTransactionsReply>('/transactions/value-showcase', ({ customer, query }) => {
    const { category, ...page } = query;
    const code = CATEGORIES[category ?? ''];
    return toPage(earnings(customer, code ? [code] : Object.values(CATEGORIES)), page);
  }),
];
