import type { LinkedAccountPermission } from '@/domain/banking/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { payFromBank } from '../creditBuilder/creditBuilderPayments.ts';
import { findCreditBuilder } from '../creditBuilder/creditBuilders.ts';
import { bookPending } from '../ledger/ledger.ts';
import { allowCancel } from '../ledger/transactionCommands.ts';
import { payLoanFromBank } from '../loans/loanPayments.ts';
import { findLoan } from '../loans/loans.ts';
import { requireLinkedAccount } from '../outside/linkedAccounts.ts';
import { requireAmount, requireFunds, requirePocket } from '../pockets/pockets.ts';
import { requireWithinLimit } from '../users/limits.ts';
import { refuseForRisk } from './outcomes.ts';
import { startRecurring } from './recurringTransfers.ts';

type Transfer = { amount: number; pocket_id: string; linked_account_id: string };
type Direction = 'in' | 'out';

const TRANSFER_TIME_MS = DAY_IN_MS;
const NEEDED: Record<Direction, LinkedAccountPermission> = { in: 'ODFI_PULL', out: 'ODFI_PUSH' };

function partiesOf(customer: Customer, transfer: Transfer, direction: Direction) {
  const pocket = requirePocket(customer, transfer.pocket_id);
  const account = requireLinkedAccount(customer, transfer.linked_account_id);
  if (account.status !== 'ACTIVE') throw typeError(422, 'LINKED_ACCOUNT_NOT_ACTIVE');
  if (!account.permissions.includes(NEEDED[direction])) throw typeError(403, 'NOT_PERMITTED');
  return { pocket, account };
}

/** Takes a day, as between banks; until then the row is pending. */
function moveToOrFromBank(customer: Customer, transfer: Transfer, direction: Direction) {
  const { pocket, account } = partiesOf(customer, transfer, direction);
  const isIn = direction === 'in';
  if (!isIn && !pocket.active_features.includes('ach_out')) throw typeError(403, 'NOT_PERMITTED');
  const cents = isIn ? requireAmount(transfer.amount) : requireFunds(pocket, transfer.amount);
  if (isIn && cents > account.balanceCents) throw typeError(422, 'INSUFFICIENT_FUNDS');
  const trn_code = isIn ? TRN_CODE.BANK_TRANSFER_IN : TRN_CODE.BANK_TRANSFER_OUT;
  requireWithinLimit(customer, trn_code, cents);

  const arrivesAt = customer.clock.now() + TRANSFER_TIME_MS;
  const end_date = new Date(arrivesAt).toISOString();
  account.balanceCents += isIn ? -cents : cents;
  const pending = bookPending(customer, pocket, {
    description: account.display_name,
    category: 'Transfer',
    trn_code,
    source_type: 'ACH_TRANSFER',
    cents: isIn ? cents : -cents,
    hold: { end_date, availability_datetime: isIn ? end_date : undefined },
    is_cancelable: true,
  });
  allowCancel(customer, pending.trnId, () => {
    pending.cancel();
    account.balanceCents += isIn ? cents : -cents;
  });
  plan(customer, arrivesAt, pending.arrive);
}

const once =
  (direction: Direction) =>
  ({ customer, body }: { customer: Customer; body: Transfer }) => {
    refuseForRisk(body.amount);
    const loan = direction === 'in' && findLoan(customer, body.pocket_id);
    const builder = direction === 'in' && findCreditBuilder(customer, body.pocket_id);
    if (loan) payLoanFromBank(customer, loan, body.linked_account_id, body.amount);
    else if (builder) {
      payFromBank(customer, builder, { accountId: body.linked_account_id, amount: body.amount });
    } else moveToOrFromBank(customer, body, direction);
  };

type Recurring = Transfer &
  Pick<Parameters<typeof startRecurring>[1], 'first_transfer_date' | 'frequency'>;

const again = (direction: Direction) => (call: { customer: Customer; body: Recurring }) => {
  const { customer, body } = call;
  const { pocket, account } = partiesOf(customer, body, direction);
  const parties = [
    { id: account.linked_account_id, name: account.display_name },
    { id: pocket.pocket_id, name: pocket.name },
  ] as const;
  const [source, destination] = direction === 'in' ? parties : [parties[1], parties[0]];
  startRecurring(customer, {
    ...body,
    transfer_type: direction === 'in' ? 'LINKED_ACCOUNT_TO_POCKET' : 'POCKET_TO_LINKED_ACCOUNT',
    source,
    destination,
    move: () => moveToOrFromBank(customer, body, direction),
  });
};

export const bankTransferCommands = [
  bankingCommand('CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME', once('in')),
  bankingCommand('CREDIT_POCKET_FROM_LINKED_ACCOUNT_RECURRING', again('in')),
  bankingCommand('DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME', once('out')),
  bankingCommand('DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING', again('out')),
];
