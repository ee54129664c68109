import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { book } from '../ledger/ledger.ts';
import { payLoanFromPocket } from '../loans/loanPayments.ts';
import { findLoan } from '../loans/loans.ts';
import { type Pocket, requireFunds, requirePocket } from '../pockets/pockets.ts';
import { refuseForRisk } from './outcomes.ts';
import { startRecurring } from './recurringTransfers.ts';

type Transfer = { origin_pocket_id: string; destination_pocket_id: string; amount: number };

const pocketsFor = (customer: Customer, { origin_pocket_id, destination_pocket_id }: Transfer) => {
  const from = requirePocket(customer, origin_pocket_id);
  const to = requirePocket(customer, destination_pocket_id);
  if (from === to) throw typeError(400, 'SAME_POCKET');
  return { from, to };
};

export function moveBetweenPockets(customer: Customer, transfer: Transfer) {
  const { from, to } = pocketsFor(customer, transfer);
  if (!from.active_features.includes('transfer_out')) throw typeError(403, 'NOT_PERMITTED');
  const cents = requireFunds(from, transfer.amount);
  const isRepayment = to.type === 'Borrowing';
  if (isRepayment && cents > to.balanceCents) throw typeError(422, 'AMOUNT_ABOVE_OWED');
  const row = {
    category: 'Transfer',
    trn_code: TRN_CODE.POCKET_TRANSFER,
    source_type: 'POCKET_TRANSFER',
  };
  const { trn_id } = book(customer, from, { ...row, description: to.name, cents: -cents });
  // Both sides are one transaction of the ledger, told apart by their number in it.
  const otherSide = { ...row, trn_id, sequence_number: 2 };
  if (isRepayment) repay(to, cents);
  else book(customer, to, { ...otherSide, description: from.name, cents });
  return toDollars(cents);
}

/** The balance of a credit line is what the customer owes. What is late is paid first. */
function repay(creditLine: Pocket, cents: number) {
  creditLine.balanceCents -= cents;
  const { due_payment_amount = 0, overdue_payment_amount = 0 } = creditLine.payment_summary ?? {};
  const lateCents = toCents(overdue_payment_amount) - cents;
  const dueCents = toCents(due_payment_amount) + Math.min(lateCents, 0);
  creditLine.payment_summary =
    lateCents > 0 || dueCents > 0
      ? {
          ...creditLine.payment_summary,
          due_status: lateCents > 0 ? 'OVERDUE' : 'DUE',
          overdue_payment_amount: toDollars(Math.max(lateCents, 0)),
          due_payment_amount: toDollars(dueCents),
        }
      : { due_status: 'NONE' };
}

export const pocketTransferCommands = [
  bankingCommand('TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME', ({ customer, body }) => {
    refuseForRisk(body.amount);
    const loan = findLoan(customer, body.destination_pocket_id);
    if (loan) payLoanFromPocket(customer, loan, body.origin_pocket_id, body.amount);
    else moveBetweenPockets(customer, body);
  }),
  bankingCommand('TRANSFER_FUNDS_OWNED_POCKET_RECURRING', ({ customer, body }) => {
    const { from, to } = pocketsFor(customer, body);
    startRecurring(customer, {
      ...body,
      transfer_type: 'POCKET_TO_POCKET',
      source: { id: from.pocket_id, name: from.name },
      destination: { id: to.pocket_id, name: to.name },
      move: () => moveBetweenPockets(customer, body),
    });
  }),
];
