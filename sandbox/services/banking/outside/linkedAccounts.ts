import { randomUUID } from 'node:crypto';
import type { LinkedAccount, LinkTokenReply } from '@/domain/banking/endpoints';
import type { Customer, Situation } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { NewRecords } from '../../../framework/NewRecords.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';

export type OutsideAccount = Omit<LinkedAccount, 'available_balance' | 'display_name'> & {
  display_name: string;
  balanceCents: number;
  /** Missing for those that were there from the beginning. */
  linkedAt?: number;
};

const ALL_PERMISSIONS: LinkedAccount['permissions'] = ['ODFI_PULL', 'ODFI_PUSH', 'CAN_UNLINK'];

export function makeLinkedAccount(
  bank: string,
  lastFour: string,
  more: Partial<OutsideAccount> = {},
): OutsideAccount {
  const subtype = more.plaid_account_subtype ?? 'checking';
  return {
    linked_account_id: `linked-account-${randomUUID()}`,
    account_name: `${bank} ${subtype}`,
    display_name: `${bank} ${subtype}`,
    account_number_last_four: lastFour,
    status: 'ACTIVE',
    permissions: ALL_PERMISSIONS,
    plaid_institution_name: bank,
    plaid_account_subtype: subtype,
    balanceCents: 2_350_00,
    ...more,
  };
}

const WITH_ONE_BANK: Situation[] = ['overdue loan', 'credit builder overdue'];

export const linkedAccountsOf = perCustomer(({ situation }): OutsideAccount[] => {
  const everyday = makeLinkedAccount('Fairway Bank', '6612');
  if (situation === 'things have ended') {
    return [{ ...everyday, status: 'EXPIRED' }];
  }
  if (situation === 'two of each') return [everyday, makeLinkedAccount('Fairway Bank', '6698')];
  if (situation !== 'everything') return WITH_ONE_BANK.includes(situation) ? [everyday] : [];
  return [
    everyday,
    makeLinkedAccount('Dunmore Credit Union', '0497', {
      plaid_account_subtype: 'savings',
      permissions: ['ODFI_PUSH', 'CAN_UNLINK'],
      balanceCents: 8_120_44,
    }),
    makeLinkedAccount('Larkfield Savings', '3305', {
      status: 'SAME_DAY_MICRO_DEPOSIT_PENDING',
      balanceCents: 640_00,
    }),
  ];
});

/** A new one takes a moment to get on the list. */
export const newAccountsOf = perCustomer(({ clock }) => new NewRecords<OutsideAccount>(clock, 2));

/** The list goes on telling of accounts that were removed. */
export const unlinkedAccountsOf = perCustomer((): OutsideAccount[] => []);

export const linkedAccountEndingIn = (customer: Customer, lastFour: string | undefined) =>
  linkedAccountsOf(customer).find((account) => account.account_number_last_four === lastFour);

export function requireLinkedAccount(customer: Customer, id: string | undefined): OutsideAccount {
  const account = linkedAccountsOf(customer).find(
    ({ linked_account_id }) => linked_account_id === id,
  );
  if (!account) throw notFound('LINKED_ACCOUNT_NOT_FOUND');
  return account;
}

/** The financial-devices service counts for itself. */
export const deviceIdOf = (linkedAccountId: string) => `device-of-${linkedAccountId}`;

export const findByDeviceId = (customer: Customer, deviceId: string | undefined) =>
  linkedAccountsOf(customer).find(
    ({ linked_account_id }) => deviceIdOf(linked_account_id) === deviceId,
  );

/** What leaves the account for the customer's loans and the like. */
export function takeFromBank(customer: Customer, id: string, cents: number): OutsideAccount {
  const account = requireLinkedAccount(customer, id);
  if (account.status !== 'ACTIVE') throw typeError(422, 'LINKED_ACCOUNT_NOT_ACTIVE');
  if (!account.permissions.includes('ODFI_PULL')) throw typeError(403, 'NOT_PERMITTED');
  if (cents > account.balanceCents) throw typeError(422, 'INSUFFICIENT_FUNDS');
  account.balanceCents -= cents;
  return account;
}

/** The session it opens can tell from it what it is for. */
export const newLinkToken = (purpose: 'link' | 'verify'): LinkTokenReply => ({
  link_token: `${purpose}-stand-in-${randomUUID()}`,
});

export const linkedAccountsMayLack = [
  'display_name',
  'plaid_institution_name',
  'plaid_account_subtype',
];

export const linkedAccountRoutes: Route[] = [
  get<LinkedAccount[]>('/linked-accounts', ({ customer, query }) =>
    [
      ...newAccountsOf(customer).leaveOut(linkedAccountsOf(customer)),
      ...unlinkedAccountsOf(customer),
    ].map(({ balanceCents, linkedAt: _, ...account }) => ({
      ...account,
      available_balance: account.status === 'ACTIVE' ? toDollars(balanceCents) : undefined,
      display_name:
        query.name_without_last_four === 'true'
          ? account.display_name
          : `${account.display_name} •${account.account_number_last_four}`,
    })),
  ),
  get<LinkTokenReply>('/linked-accounts/link-token-v2', () => newLinkToken('link')),
  get<LinkTokenReply>('/linked-accounts/:linkedAccountId/link-token-v2', ({ customer, params }) => {
    requireLinkedAccount(customer, params.linkedAccountId);
    return newLinkToken('verify');
  }),
];
