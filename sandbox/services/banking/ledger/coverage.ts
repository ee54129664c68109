import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { book, type Entry } from './ledger.ts';

const backupRow = (other: Pocket) => ({
  description: other.name,
  category: 'Transfer',
  trn_code: TRN_CODE.SAVINGS_BACKUP,
  source_type: 'SAVINGS_BACKUP',
  client_display: { title: 'Savings Backup', description: other.name },
});
const OVERDRAFT = {
  description: 'Overdraft coverage',
  category: 'Transfer',
  trn_code: TRN_CODE.OVERDRAFT,
};

const debtOf = perCustomer(() => ({ cents: 0 }));

const spendable = ({ balanceCents, heldCents }: Pocket) => Math.max(0, balanceCents - heldCents);

/**
 * Finds what checking lacks for a purchase: in savings first, then with the bank, each if the customer wants that.
 * Gives the function that brings it once the purchase is made, or nothing where it isn't enough.
 */
export function findCoverage(customer: Customer, checking: Pocket, cents: number) {
  const { is_savings_backup_enabled, overdraft_protection_amount = 0 } = bankingUserOf(customer);
  const savings = pocketsOf(customer).find(
    ({ type, is_default, context_user_relation }) =>
      type === 'Saving' && is_default && context_user_relation === 'OWNER',
  );
  // What is overdrawn has to be covered, too.
  const missing = Math.max(0, cents - (checking.balanceCents - checking.heldCents));
  const saved = savings && is_savings_backup_enabled ? Math.min(missing, spendable(savings)) : 0;
  const lent = missing - saved;
  const mostLent = checking.overdraft_enabled ? toCents(overdraft_protection_amount) : 0;
  if (lent > 0 && debtOf(customer).cents + lent > mostLent) return undefined;

  return ({ trn_id: originatingId }: Entry) => {
    if (savings && saved > 0) {
      book(customer, savings, { ...backupRow(checking), originatingId, cents: -saved });
      book(customer, checking, { ...backupRow(savings), originatingId, cents: saved });
    }
    if (lent > 0) {
      debtOf(customer).cents += lent;
      const { trn_id } = book(customer, checking, { ...OVERDRAFT, originatingId, cents: lent });
      awaitRepayment(customer, checking, trn_id, lent);
    }
  };
}

/** Whatever has come in by the next day pays the bank back. */
function awaitRepayment(
  customer: Customer,
  checking: Pocket,
  originatingId: string,
  cents: number,
) {
  plan(customer, customer.clock.now() + DAY_IN_MS, () => {
    const paid = Math.min(cents, spendable(checking));
    if (paid > 0) {
      debtOf(customer).cents -= paid;
      book(customer, checking, { ...OVERDRAFT, originatingId, cents: -paid });
    }
    if (paid < cents) awaitRepayment(customer, checking, originatingId, cents - paid);
  });
}
