import { addDays } from 'date-fns';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents } from '../../../framework/money.ts';
import { countFor } from '../../offers/promotions.ts';
import { earnBonus } from '../../points/bonuses.ts';
import { rewardInvitation } from '../../referrals/invitations.ts';
import { catchUp, plan } from '../calendar.ts';
import { PAYCHECK } from '../ledger/habits.ts';
import { book } from '../ledger/ledger.ts';
import { checkingOf, type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { moveWithPaycheck } from '../transfers/recurringTransfers.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { DAYS_BETWEEN_PAYDAYS, payOf } from './pay.ts';

const DAYS_TO_FIRST_PAYCHECK = 7;

/** Books what an employer has sent, and moves what was to move with it. */
export function receivePaycheck(customer: Customer, employer: string, cents: number) {
  const checking = checkingOf(customer);
  if (!checking) return;
  book(customer, checking, { ...PAYCHECK, description: employer, cents });
  earnBonus(customer, 'paycheck');
  rewardInvitation(customer, cents);
  // Counts the first paychecks, so it has to come before the customer is known to be paid here.
  countFor(customer, 'paychecks', cents);
  Object.assign(bankingUserOf(customer), { is_paycheck_user: true, is_direct_deposit_user: true });
  saveShare(customer, checking, cents);
  moveWithPaycheck(customer);
}

/** Puts aside what the customer has chosen to save of each paycheck. */
function saveShare(customer: Customer, checking: Pocket, paidCents: number) {
  const savings = pocketsOf(customer).find(({ type }) => type === 'PayAutosave');
  const { enabled, amount_type, amount = 0 } = savings?.pay_autosave_settings ?? {};
  if (!savings || !enabled) return;
  const chosen =
    amount_type === 'PERCENTAGE' ? Math.round((paidCents * amount) / 100) : toCents(amount);
  const cents = Math.min(chosen, paidCents, checking.balanceCents - checking.heldCents);
  if (cents <= 0) return;
  const row = {
    category: 'Transfer',
    trn_code: TRN_CODE.POCKET_TRANSFER,
    source_type: 'PAY_AUTOSAVE',
  };
  book(customer, checking, { ...row, description: savings.name, cents: -cents });
  book(customer, savings, { ...row, description: checking.name, cents });
}

/** Has all that waits for the customer's payday happen on it, and on each one after it. */
export function planPaydays(customer: Customer, at = payOf(customer).nextAt) {
  const pay = payOf(customer);
  pay.nextAt = at;
  plan(customer, at, () => {
    // Whoever has changed where they are paid has another payday.
    if (pay.nextAt !== at) return;
    const advanced = pay.advances.reduce((sum, cents) => sum + cents, 0);
    pay.advances = [];
    if (bankingUserOf(customer).is_direct_deposit_setup_completed) {
      receivePaycheck(customer, pay.employer, PAYCHECK.cents - advanced);
    }
    planPaydays(customer, addDays(at, DAYS_BETWEEN_PAYDAYS).getTime());
  });
}

/** An employer sends the pay here from now on. */
export function sendPayHere(customer: Customer, employer: string) {
  catchUp(customer);
  payOf(customer).employer = employer;
  const user = bankingUserOf(customer);
  if (user.is_direct_deposit_setup_completed) return;
  user.is_direct_deposit_setup_completed = true;
  planPaydays(customer, addDays(customer.clock.now(), DAYS_TO_FIRST_PAYCHECK).getTime());
}
