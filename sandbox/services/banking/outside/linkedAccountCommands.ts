import { randomUUID } from 'node:crypto';
import { typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { linkedAccountsOf, makeLinkedAccount, requireLinkedAccount } from './linkedAccounts.ts';

const NEEDS_DEPOSITS = 'micro-deposits';

export const linkedAccountCommands = [
  /** The bank's session names the account as "<bank>:<last four>:<subtype>[:micro-deposits]". */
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
      status: verification === NEEDS_DEPOSITS ? 'SAME_DAY_MICRO_DEPOSIT_PENDING' : 'ACTIVE',
    });
    accounts.push(account);
    return { linked_account_id: account.linked_account_id, status: account.status };
  }),

  bankingCommand('VERIFY_PLAID_SAME_DAY_DEPOSIT', ({ customer, body }) => {
    const account = requireLinkedAccount(customer, body.linked_account_id);
    if (account.status === 'SAME_DAY_MICRO_DEPOSIT_PENDING') account.status = 'ACTIVE';
    return { status: account.status };
  }),

  bankingCommand('UNLINK_LINKED_ACCOUNT', ({ customer, body }) => {
    const account = requireLinkedAccount(customer, body.linked_account_id);
    if (!account.permissions.includes('CAN_UNLINK')) throw typeError(403, 'CANNOT_UNLINK');
    const accounts = linkedAccountsOf(customer);
    accounts.splice(accounts.indexOf(account), 1);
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
