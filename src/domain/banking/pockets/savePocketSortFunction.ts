import type { BankingPocket } from '../endpoints/pocketTypes';

const TYPE_ORDER = [
  'Spending',
  'Saving',
  'Sharing',
  'PayAutosave',
  'OrrinSave',
  'Autosave',
  'Borrowing',
  'ZodorodTermLoan',
  'CreditBuilder',
  'PosLoan',
  'CreditBuilderV2',
];

type Sorted = Pick<BankingPocket, 'name'> & { type: string };

export const byName = (one: { name: string }, other: { name: string }): number =>
  one.name.localeCompare(other.name);

/** By kind, then by name. */
export const savePocketSortFunction = (one: Sorted, other: Sorted): number =>
  one.type === other.type
    ? byName(one, other)
    : TYPE_ORDER.indexOf(one.type) - TYPE_ORDER.indexOf(other.type);
