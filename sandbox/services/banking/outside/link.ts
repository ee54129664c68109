import type { LinkedAccountStatus } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import {
  linkedAccountsOf,
  makeLinkedAccount,
  newAccountsOf,
  type OutsideAccount,
  requireLinkedAccount,
} from './linkedAccounts.ts';

/** The customer confirms small deposits; the other two checks end by themselves after a day. */
const CHECKS = new Map<string | undefined, LinkedAccountStatus>([
  ['micro-deposits', 'SAME_DAY_MICRO_DEPOSIT_PENDING'],
  ['automatic', 'AUTOMATIC_MICRO_DEPOSIT_PENDING'],
  ['review', 'MANUAL_REVIEW_PENDING'],
  ['refused', 'DECLINED'],
]);

/** Small deposits that nobody confirms are forgotten then. */
const CONFIRMED_WITHIN_MS = 7 * DAY_IN_MS;

/** The bank's session names the account as "<bank>:<last four>:<subtype>[:<check>]". */
export function link(customer: Customer, name = ''): OutsideAccount {
  const [bank, lastFour, plaid_account_subtype, verification] = name.split(':');
  if (!bank || !lastFour) throw typeError(400, 'INVALID_ACCOUNT');
  const accounts = linkedAccountsOf(customer);
  const known = accounts.find(
    (account) =>
      account.plaid_institution_name === bank && account.account_number_last_four === lastFour,
  );
  if (known && known.status !== 'EXPIRED') throw typeError(409, 'ACCOUNT_ALREADY_LINKED');
  if (known) accounts.splice(accounts.indexOf(known), 1);
  const account = makeLinkedAccount(bank, lastFour, {
    ...(known && { linked_account_id: known.linked_account_id }),
    plaid_account_subtype,
    status: CHECKS.get(verification) ?? 'ACTIVE',
    linkedAt: customer.clock.now(),
  });
  accounts.push(account);
  newAccountsOf(customer).add(account);
  const waits = account.status === 'SAME_DAY_MICRO_DEPOSIT_PENDING';
  if (account.status === 'DECLINED') return account;
  plan(customer, customer.clock.now() + (waits ? CONFIRMED_WITHIN_MS : DAY_IN_MS), () => {
    if (!waits) account.status = 'ACTIVE';
    else if (account.status !== 'ACTIVE') account.status = 'EXPIRED';
  });
  return account;
}

export function confirmDeposits(customer: Customer, id: string | undefined): OutsideAccount {
  const account = requireLinkedAccount(customer, id);
  if (account.status === 'SAME_DAY_MICRO_DEPOSIT_PENDING') account.status = 'ACTIVE';
  return account;
}
