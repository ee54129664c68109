import { addDays, formatISO, subDays } from 'date-fns';
import type { CashAdvanceAccount, CashAdvanceTransaction } from '@/domain/cashAdvance/endpoints';
import {
  CashAdvanceAccountStatus,
  CashAdvanceTransactionType,
} from '../../../src/domain/cashAdvance/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';

const FEE_PERCENTAGE = 3;
const DAYS_TO_REPAY = 30;
export const MIN_CENTS = 20_00;
export const MAX_CENTS = 200_00;
/** What the service calls itself where an account would be named. */
const ADVANCE_NAME = 'Cash advance';

type Row = CashAdvanceTransaction & { cents: number };

type Advances = {
  isOptedOut: boolean;
  /** The latest first. */
  rows: Row[];
  count: number;
};

export const feeOf = (cents: number) => Math.round((cents * FEE_PERCENTAGE) / 100);

/** What the customer has drawn and paid back; who is late with a loan still owes an advance. */
export const advancesOf = perCustomer((customer): Advances => {
  const advances: Advances = { isOptedOut: false, rows: [], count: 0 };
  const daysAgo = (days: number) => subDays(customer.clock.now(), days).toISOString();
  if (customer.situation === 'overdue loan') {
    addAdvance(advances, 75_00, 'Checking', daysAgo(12));
  }
  if (customer.situation === 'everything') {
    for (let days = 360; days > 0; days -= 36) {
      const cents = 40_00 + (days % 5) * 20_00;
      addAdvance(advances, cents, 'Checking', daysAgo(days));
      addPayment(advances, cents + feeOf(cents), 'Checking', daysAgo(days - 14));
    }
  }
  return advances;
});

export const owedBy = ({ rows }: Advances) =>
  rows.reduce((sum, { cents, is_debit }) => sum + (is_debit ? cents : -cents), 0);

export function accountOf(customer: Customer, account_id: string): CashAdvanceAccount {
  const advances = advancesOf(customer);
  const drawn = advances.rows.find(
    ({ source_type }) => source_type === CashAdvanceTransactionType.Withdrawal,
  );
  const isOwed = owedBy(advances) > 0;
  const since = isOwed && drawn ? drawn.date : customer.clock.now();
  return {
    account_id,
    status: statusOf(advances),
    unpaid_balance: toDollars(owedBy(advances)),
    due_date: formatISO(addDays(since, DAYS_TO_REPAY), { representation: 'date' }),
    request_fee_percentage: FEE_PERCENTAGE,
    request_min_limit: toDollars(MIN_CENTS),
    request_max_limit: toDollars(MAX_CENTS),
  };
}

/** One advance at a time. */
export function statusOf(advances: Advances) {
  const { Available, FundsWithdrawn, OptedOut } = CashAdvanceAccountStatus;
  if (owedBy(advances) > 0) return FundsWithdrawn;
  return advances.isOptedOut ? OptedOut : Available;
}

export function addAdvance(advances: Advances, cents: number, pocketName: string, date: string) {
  const drawn = addRow(advances, {
    source_type: CashAdvanceTransactionType.Withdrawal,
    trn_code: TRN_CODE.CASH_ADVANCE,
    client_display: { title: ADVANCE_NAME, description: `To ${pocketName}` },
    source_account_display_name: ADVANCE_NAME,
    destination_account_display_name: pocketName,
    trn_type_display: 'Cash advance deposit',
    is_debit: true,
    cents,
    date,
  });
  addRow(advances, {
    source_type: CashAdvanceTransactionType.Fee,
    trn_code: TRN_CODE.CASH_ADVANCE_FEE,
    client_display: { title: 'Cash advance fee' },
    originating_transaction_id: drawn.trn_id,
    originating_transaction_sequence_number: drawn.sequence_number,
    is_debit: true,
    cents: feeOf(cents),
    date,
  });
}

export function addPayment(advances: Advances, cents: number, pocketName: string, date: string) {
  addRow(advances, {
    source_type: CashAdvanceTransactionType.Payment,
    trn_code: TRN_CODE.CASH_ADVANCE,
    client_display: { title: 'Repayment', description: `From ${pocketName}` },
    source_account_display_name: pocketName,
    destination_account_display_name: ADVANCE_NAME,
    trn_type_display: 'Cash advance payment',
    is_debit: false,
    cents,
    date,
  });
}

type NewRow = Omit<Row, 'trn_id' | 'sequence_number' | 'amount'>;

function addRow(advances: Advances, row: NewRow): Row {
  advances.count += 1;
  const added = {
    ...row,
    trn_id: `advance-${advances.count}`,
    sequence_number: 1,
    amount: toDollars(row.cents),
  };
  advances.rows.unshift(added);
  return added;
}

export const toReply = ({ cents: _, ...row }: Row): CashAdvanceTransaction => row;
