import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { autopayOf } from '../../creditCard/autopay.ts';
import { payLaterLoansOf } from '../../payLater/payLaterLoans.ts';
import { creditBuildersOf, isClosed } from '../creditBuilder/creditBuilders.ts';
import { centsLeft } from '../loans/loanPayments.ts';
import { loansOf } from '../loans/loans.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { endRecurringOf } from '../transfers/recurringTransfers.ts';
import {
  deviceIdOf,
  linkedAccountsOf,
  requireLinkedAccount,
  unlinkedAccountsOf,
} from './linkedAccounts.ts';

/** What backs the credit line, or pays a debt by itself, stays. */
export function requireUnneeded(customer: Customer, id: string | undefined) {
  const needed = [
    ...pocketsOf(customer).map(({ linked_account_id }) => linked_account_id),
    ...loansOf(customer)
      .filter((loan) => centsLeft(loan) > 0)
      .map(({ autoPaySourceId }) => autoPaySourceId),
    ...creditBuildersOf(customer)
      .filter((account) => !isClosed(account))
      .map(({ autoPay }) => autoPay?.sourceId),
    ...payLaterLoansOf(customer).map(({ payerId }) => payerId),
    autopayOf(customer)?.financial_device_id,
  ];
  if (id && [id, deviceIdOf(id)].some((each) => needed.includes(each)))
    throw typeError(409, 'PAYMENT_SOURCE_IN_USE');
}

export function unlink(customer: Customer, id: string | undefined) {
  const account = requireLinkedAccount(customer, id);
  if (!account.permissions.includes('CAN_UNLINK')) throw typeError(403, 'CANNOT_UNLINK');
  requireUnneeded(customer, id);
  const accounts = linkedAccountsOf(customer);
  accounts.splice(accounts.indexOf(account), 1);
  unlinkedAccountsOf(customer).push({ ...account, status: 'UNLINKED', permissions: [] });
  endRecurringOf(customer, account.linked_account_id);
}
