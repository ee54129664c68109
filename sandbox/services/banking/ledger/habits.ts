import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import { toCents } from '../../../framework/money.ts';
import { DAYS_BETWEEN_PAYDAYS, DAYS_SINCE_PAYDAY } from '../pay/pay.ts';
import type { Pocket } from '../pockets/pockets.ts';
import type { Booking } from './ledger.ts';
import { purchaseAt, type Town } from './purchaseAt.ts';

export type Habit = Booking & {
  /** Days between two of them, and between today and the latest. */
  every: number;
  last: number;
  /** Amounts differ from time to time. */
  varies?: boolean;
};

const purchase = (
  merchant: string,
  category: string,
  cents: number,
  [every, last]: [number, number],
  town?: Town,
): Habit => ({ ...purchaseAt(merchant, category, town), cents: -cents, every, last, varies: true });

const bill = (
  payee: string,
  category: string,
  cents: number,
  [every, last]: [number, number],
): Habit => ({
  description: payee,
  category,
  cents: -cents,
  every,
  last,
  trn_code: TRN_CODE.BILL,
  source_type: 'ACH_TRANSFER',
});

export const PAYCHECK: Booking = {
  description: 'Northwind Payroll',
  category: 'Paycheck',
  trn_code: TRN_CODE.DIRECT_DEPOSIT,
  source_type: 'DIRECT_DEPOSIT',
  cents: 1_840_00,
};

/** The others are paid at another bank, and move their pay here. */
export const payHabit = (isPaidHere: boolean): Habit => ({
  ...PAYCHECK,
  ...(!isPaidHere && {
    description: 'Fairway Bank',
    category: 'Transfer',
    trn_code: TRN_CODE.BANK_TRANSFER_IN,
    source_type: 'ACH_TRANSFER',
  }),
  every: DAYS_BETWEEN_PAYDAYS,
  last: DAYS_SINCE_PAYDAY,
});

/** A working month beside the pay: rent, bills and what daily life takes. */
export const CHECKING_HABITS: Habit[] = [
  purchase('Luma Coffee', 'Coffee Shops', 5_75, [3, 0]),
  purchase('Grovane Market', 'Groceries', 88_18, [5, 1]),
  purchase('Harbor Gas', 'Gas', 41_20, [8, 2], 'Rogers'),
  purchase('Tamarind Kitchen', 'Restaurants', 34_60, [4, 3]),
  purchase('Pine & Thread', 'Clothing', 62_00, [17, 6], 'Fayetteville'),
  purchase('Wellhouse Pharmacy', 'Pharmacy', 18_45, [19, 8]),
  purchase('Copperline Cinema', 'Movies & DVDS', 27_50, [24, 9], 'Fayetteville'),
  purchase('Quillet Books', 'Books', 21_90, [36, 14]),
  bill('Maple Street Apartments', 'Mortgage & Rent', 1_180_00, [30, 11]),
  bill('Brightline Electric', 'Utilities', 72_44, [30, 17]),
  bill('Fernwood Fiber', 'Internet', 55_00, [30, 20]),
  bill('Solveig Auto Loans', 'Auto Payment', 286_00, [30, 12]),
  bill('Keystead Insurance', 'Auto Insurance', 118_00, [30, 22]),
  bill('Motley Stream', 'Television', 15_49, [30, 7]),
  bill('Anvil Gym', 'Gym', 29_00, [30, 25]),
  {
    description: 'Cash back',
    category: 'Rewards',
    trn_code: TRN_CODE.CASH_BACK,
    source_type: 'PROMOTION',
    cents: 6_12,
    every: 30,
    last: 10,
    varies: true,
  },
];

export const INTEREST_DAYS = { every: 30, last: 6 };

/** What a month brings: the rate is the year's, and what lies above the cap may have another. */
export function interestHabit(pocket: Pocket): Habit {
  const { balanceCents, interest_rate = 0, interest_rate_cap = 0, split_interest_rate } = pocket;
  const above =
    split_interest_rate === undefined
      ? 0
      : Math.max(0, balanceCents - toCents(Number(interest_rate_cap)));
  const yearly = (balanceCents - above) * interest_rate + above * (split_interest_rate ?? 0);
  return {
    description: 'Interest',
    category: 'Interest',
    trn_code: TRN_CODE.INTEREST,
    cents: Math.round(yearly / 100 / 12),
    ...INTEREST_DAYS,
  };
}
