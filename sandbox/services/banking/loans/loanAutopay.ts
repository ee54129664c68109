import { endOfDay } from 'date-fns';
import type { PocketAutopay } from '@/domain/loans/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { plan } from '../calendar.ts';
import { linkedAccountsOf, requireLinkedAccount } from '../outside/linkedAccounts.ts';
import { requireUsableCard } from '../outside/walletDevices.ts';
import { pocketOf, requirePocket } from '../pockets/pockets.ts';
import { payLoanFromBank, payLoanFromCard, payLoanFromPocket } from './loanPayments.ts';
import { centsOf, type Loan, loansOf, requireLoan, unpaidOf } from './loans.ts';

type Source = Pick<PocketAutopay, 'payment_source' | 'payment_source_id'>;

export function requirePaymentSource(
  customer: Customer,
  { payment_source, payment_source_id: id }: Source,
) {
  if (payment_source === 'Pocket') requirePocket(customer, id);
  else if (payment_source === 'LinkedAccount') requireLinkedAccount(customer, id);
  else if (payment_source === 'WalletDevice') requireUsableCard(customer, id);
  else throw typeError(400, 'UNKNOWN_PAYMENT_SOURCE');
  return id;
}

/** Pays on its day what nobody has paid before; an account that can't pay leaves it open. */
function payByItself(customer: Customer, loan: Loan) {
  const sourceId = loan.autoPaySourceId;
  const due = unpaidOf(loan).filter(({ dueAt }) => dueAt.getTime() <= customer.clock.now());
  const amount = toDollars(centsOf(due));
  if (!sourceId || amount === 0) return;
  const isBank = linkedAccountsOf(customer).some((one) => one.linked_account_id === sourceId);
  try {
    if (isBank) payLoanFromBank(customer, loan, sourceId, amount);
    else if (pocketOf(customer, sourceId)) payLoanFromPocket(customer, loan, sourceId, amount);
    else payLoanFromCard(customer, loan, sourceId, amount);
  } catch {
    // The payment is late tomorrow.
  }
}

/** Autopay may be planned again when the days have changed: what is paid isn't asked for a second time. */
export function planLoanAutopay(customer: Customer) {
  for (const loan of loansOf(customer)) {
    for (const { dueAt } of loan.installments) {
      // Who turns autopay on only that day is in time, too.
      const at = endOfDay(dueAt).getTime();
      if (at > customer.clock.now()) plan(customer, at, () => payByItself(customer, loan));
    }
  }
}

export const loanAutopayCommands = [
  bankingCommand('ENABLE_POCKET_AUTOPAY', ({ customer, body }) => {
    const loan = requireLoan(customer, body.pocket_id);
    loan.autoPaySourceId = requirePaymentSource(customer, body);
  }),
  bankingCommand('UPDATE_POCKET_AUTOPAY', ({ customer, body }) => {
    const loan = requireLoan(customer, body.pocket_id);
    if (!loan.autoPaySourceId) throw typeError(409, 'AUTOPAY_OFF');
    loan.autoPaySourceId = requirePaymentSource(customer, body);
  }),
  bankingCommand('DISABLE_POCKET_AUTOPAY', ({ customer, body }) => {
    requireLoan(customer, body.pocket_id).autoPaySourceId = undefined;
  }),
];
