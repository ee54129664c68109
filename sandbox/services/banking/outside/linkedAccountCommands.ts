import { randomUUID } from 'node:crypto';
import type { LinkedAccountStatus } from '@/domain/banking/endpoints';
import { typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { linkedAccountsOf, makeLinkedAccount, requireLinkedAccount } from './linkedAccounts.ts';
import { requireUnneeded, unlink } from './unlink.ts';
import { removeWalletDevice } from './walletDevices.ts';

/** The customer confirms small deposits; the other two checks end by themselves after a day. */
const CHECKS = new Map<string | undefined, LinkedAccountStatus>([
  ['micro-deposits', 'SAME_DAY_MICRO_DEPOSIT_PENDING'],
  ['automatic', 'AUTOMATIC_MICRO_DEPOSIT_PENDING'],
  ['review', 'MANUAL_REVIEW_PENDING'],
]);

export const linkedAccountCommands = [
  /** The bank's session names the account as "<bank>:<last four>:<subtype>[:<check>]". */
  bankingCommand('LINK_PLAID_ACCOUNT', ({ customer, body }) => {
    const [bank, lastFour, plaid_account_subtype, verification] = body.plaid_account_id.split(':');
    if (!bank || !lastFour || !body.plaid_public_token) throw typeError(400, 'INVALID_ACCOUNT');
    const accounts = linkedAccountsOf(customer);
    const isKnown = accounts.some(
      (account) =>
        account.plaid_institution_name === bank && account.account_number_last_four === lastFour,
    );
    if (isKnown) throw typeError(409, 'ACCOUNT_ALREADY_LINKED');
    const account = makeLinkedAccount(bank, lastFour, {
      plaid_account_subtype,
      status: CHECKS.get(verification) ?? 'ACTIVE',
    });
    accounts.push(account);
    if (account.status !== 'SAME_DAY_MICRO_DEPOSIT_PENDING') {
      plan(customer, customer.clock.now() + DAY_IN_MS, () => {
        account.status = 'ACTIVE';
      });
    }
    return { linked_account_id: account.linked_account_id, status: account.status };
  }),

  bankingCommand('VERIFY_PLAID_SAME_DAY_DEPOSIT', ({ customer, body }) => {
    const account = requireLinkedAccount(customer, body.linked_account_id);
    if (account.status === 'SAME_DAY_MICRO_DEPOSIT_PENDING') account.status = 'ACTIVE';
    return { status: account.status };
  }),

  bankingCommand('UNLINK_LINKED_ACCOUNT', ({ customer, body }) =>
    unlink(customer, body.linked_account_id),
  ),

  bankingCommand('REMOVE_WALLET_DEVICE', ({ customer, body }) => {
    requireUnneeded(customer, body.device_id);
    removeWalletDevice(customer, body.device_id);
  }),

  bankingCommand('MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY', ({ customer, body }) => {
    const { status, balanceCents } = requireLinkedAccount(customer, body.linked_account_id);
    return { balance: status === 'ACTIVE' ? toDollars(balanceCents) : undefined };
  }),

  bankingCommand('CREATE_PINWHEEL_ACCESS_TOKEN', () => ({ token: `pinwheel-${randomUUID()}` })),
  bankingCommand('CREATE_ATOMIC_ACCESS_TOKEN', () => ({ publicToken: `atomic-${randomUUID()}` })),
  bankingCommand('CARD_SWITCHING_CREATE_EDIT_SESSION', ({ body }) => ({
    card_switching_session_id: body.session_id ?? `card-switching-${randomUUID()}`,
  })),
];
