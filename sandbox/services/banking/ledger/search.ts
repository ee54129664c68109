import { typeError } from '../../../framework/ApiError.ts';
import type { CustomerCall } from '../../../framework/route.ts';
import { DAY_IN_MS } from '../calendar.ts';
import type { Entry } from './ledger.ts';

type Query = CustomerCall['query'];

const merchantOf = ({ client_display, description }: Entry) => client_display?.title ?? description;
const isPurchase = ({ source_type }: Entry) => source_type === 'PHYSICAL_CARD';

/** The merchants' own categories that a filter stands for. */
const FILTERED: Record<string, string[]> = {
  shopping: ['Groceries', 'Clothing', 'Books'],
  'food & dining': ['Restaurants', 'Coffee Shops'],
  'auto & transport': ['Gas', 'Auto Payment'],
  entertainment: ['Movies & DVDS', 'Television'],
  'bills & utilities': ['Utilities', 'Internet', 'Mortgage & Rent', 'Auto Insurance'],
  'health & fitness': ['Pharmacy', 'Gym'],
  cash: ['Paycheck'],
};

const MOST_DAYS = 366;

/** Nobody waits for a search over years. */
export function requireSmallQuery({ from_date, end_date }: Query) {
  if (!from_date || !end_date) return;
  const days = (Date.parse(end_date) - Date.parse(from_date)) / DAY_IN_MS;
  if (days > MOST_DAYS) throw typeError(400, 'QUERY_SIZE_TOO_LARGE');
}

/** Whether the row has all that the query looks for. */
export function matches(query: Query): (entry: Entry) => boolean {
  const { transaction_name, merchant_name, category, from_date, end_date } = query;
  const categories = category
    ?.split(',')
    .flatMap((name) => [name, ...(FILTERED[name.toLowerCase()] ?? [])]);
  const [least, most] = [query.min_trn_amount, query.max_trn_amount].map(Number);
  const isWanted = (wanted: unknown, test: () => boolean | undefined) => !wanted || test() === true;
  return (entry) =>
    isWanted(transaction_name, () => entry.description === transaction_name) &&
    isWanted(merchant_name, () => merchantOf(entry) === merchant_name) &&
    isWanted(category, () => categories?.includes(entry.category)) &&
    isWanted(from_date, () => entry.date >= String(from_date)) &&
    isWanted(end_date, () => entry.date <= String(end_date)) &&
    isWanted(query.min_trn_amount, () => entry.amount >= Number(least)) &&
    isWanted(query.max_trn_amount, () => entry.amount <= Number(most));
}

const namesOf = (entries: Entry[], read: (entry: Entry) => string) =>
  [...new Set(entries.map(read))].sort();

/** What a search can suggest. */
export const searchMetaDataOf = (entries: Entry[]) => ({
  transaction_names: namesOf(
    entries.filter((entry) => !isPurchase(entry)),
    ({ description }) => description,
  ),
  merchant_names: namesOf(entries.filter(isPurchase), merchantOf),
});
