import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';

type Purchase = {
  name: string;
  /** Of each payment. */
  cents: number;
  payments: number;
  paid: number;
  isLate?: boolean;
};

const PURCHASES: Partial<Record<Customer['situation'], Purchase[]>> = {
  everything: [
    { name: 'Patio set', cents: 57_35, payments: 6, paid: 4 },
    { name: 'Tablet', cents: 44_90, payments: 6, paid: 1 },
    { name: 'Car seat', cents: 49_00, payments: 3, paid: 3 },
  ],
  'overdue loan': [{ name: 'Television', cents: 66_20, payments: 6, paid: 3, isLate: true }],
};

/** What the customer bought at the partner's stores. These loans aren't pockets of the bank. */
export const payLaterLoansOf = ({ situation }: Customer, accountId: string): PayLaterLoan[] =>
  (PURCHASES[situation] ?? []).map(({ name, cents, payments, paid, isLate }, index) => ({
    loan_id: `loan.${index + 1}`,
    account_id: accountId,
    partner_loan_id: `VL-${73_104 + index * 211}`,
    loan_name: name,
    state: paid === payments ? 'SETTLED' : isLate ? 'DELINQUENT' : 'NORMAL',
    is_rolled_over: false,
    purchase_total: toDollars(cents * payments),
    remaining_balance: toDollars(cents * (payments - paid)),
    progress_percentage: Math.round((100 * paid) / payments),
  }));
