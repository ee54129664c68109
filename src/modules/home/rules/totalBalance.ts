import type { BankingPocket, PocketType } from '@/modules/banking/endpoints/pocketTypes';

/** What is owed or set against a loan is no money the customer has. */
const DEBT_TYPES: PocketType[] = ['Borrowing', 'PosLoan', 'CreditBuilderV2'];

const toCents = (dollars: number) => Math.round(dollars * 100);

/** Dollars that the customer can use, over all accounts; added in cents, so that none gets lost. */
export const totalBalance = (pockets: BankingPocket[]): number =>
  pockets
    .filter(({ type }) => !DEBT_TYPES.includes(type))
    .reduce((cents, pocket) => cents + toCents(pocket.available_balance), 0) / 100;
