import { typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { payrollTokensOf } from '../../payrollSwitching/payrollTokens.ts';
import { removeLinkedCard } from '../../wallet/walletCards.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { confirmDeposits, link } from './link.ts';
import { requireLinkedAccount } from './linkedAccounts.ts';
import { requireUnneeded, unlink } from './unlink.ts';
import { findCard, removeWalletDevice } from './walletDevices.ts';

export const linkedAccountCommands = [
  bankingCommand('LINK_PLAID_ACCOUNT', ({ customer, body }) => {
    if (!body.plaid_public_token) throw typeError(400, 'INVALID_ACCOUNT');
    const { linked_account_id, status } = link(customer, body.plaid_account_id);
    return { linked_account_id, status };
  }),

  bankingCommand('VERIFY_PLAID_SAME_DAY_DEPOSIT', ({ customer, body }) => ({
    status: confirmDeposits(customer, body.linked_account_id).status,
  })),

  bankingCommand('UNLINK_LINKED_ACCOUNT', ({ customer, body }) =>
    unlink(customer, body.linked_account_id),
  ),

  bankingCommand('REMOVE_WALLET_DEVICE', ({ customer, body }) => {
    requireUnneeded(customer, body.device_id);
    const { info } = findCard(customer, body.device_id);
    removeWalletDevice(customer, body.device_id);
    removeLinkedCard(customer, info.last4);
  }),

  bankingCommand('MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY', ({ customer, body }) => {
    const { status, balanceCents } = requireLinkedAccount(customer, body.linked_account_id);
    return { balance: status === 'ACTIVE' ? toDollars(balanceCents) : undefined };
  }),

  bankingCommand('CREATE_PINWHEEL_ACCESS_TOKEN', ({ state, customer }) => ({
    token: payrollTokensOf(state).issue(customer),
  })),
  bankingCommand('CREATE_ATOMIC_ACCESS_TOKEN', ({ state, customer }) => ({
    publicToken: payrollTokensOf(state).issue(customer),
  })),
];
