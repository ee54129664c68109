/*
 * Holds the rules that tell what can be done with a linked bank account, judged by the permissions
 * and the status in its record. The permission rules and the status checks for a single transfer
 * take wrapped transfer accounts and first make sure of the kind, while the list filters further
 * down take the bare records. One function throws when a permission is missing; the others answer
 * with a boolean, a filtered copy or a summary, and leave their input as it was.
 */
import {
  type LinkedAccount,
  LinkedAccountPermission,
  LinkedAccountStatus,
} from '@/domain/banking/endpoints';
import { TransferRuleError } from '../rules/runRules';
import { isLinkedAccount } from './accountKinds';
import type {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  TransferAccount,
} from './TransferAccount';

/**
 * The Record type demands a text for each permission, so a new permission doesn't compile until it
 * has one here.
 */
export const EXTERNAL_ACCOUNT_PERMISSION_ERROR: Record<LinkedAccountPermission, string> = {
  ODFI_PULL: 'The external account does not have access to receive incoming transfers.',
  ODFI_PUSH: 'The external account does not have access to send outgoing transfers.',
  CAN_UNLINK: 'The external account cannot be unlinked.',
};

/** Throws when it isn't. */
export function isPermissionEnabledOnLinkedAccount(
  account: TransferAccount | undefined,
  permission: LinkedAccountPermission,
): true {
  // The kind is checked first because only a linked account has permissions to read; an undefined
  // account ends here too.
  if (!isLinkedAccount(account))
    throw new TransferRuleError('The account is not an external account.');
  if (!account.account.permissions.includes(permission)) {
    throw new TransferRuleError(EXTERNAL_ACCOUNT_PERMISSION_ERROR[permission]);
  }
  // The result is true or an exception, never false, so a caller has to catch TransferRuleError to
  // learn of a refusal.
  return true;
}

/**
 * Gives false for an account of another kind as well. A caller that wants to know that a
 * permission is missing must therefore check the kind itself, as isLinkedAccountODFIPullRestricted
 * does; otherwise each pocket would count as restricted.
 */
const hasPermission = (account: TransferAccount, permission: LinkedAccountPermission) =>
  isLinkedAccount(account) && account.account.permissions.includes(permission);

/** Whether no money can be taken from it. */
export const isLinkedAccountODFIPullRestricted = (account: TransferAccount): boolean =>
  isLinkedAccount(account) && !hasPermission(account, LinkedAccountPermission.OdfiPull);

/**
 * Matches if the account has one of the statuses; a missing account or one of another kind gives
 * false.
 */
const hasStatus = (account: TransferAccount | undefined, ...statuses: LinkedAccountStatus[]) =>
  isLinkedAccount(account) && statuses.includes(account.account.status);

/** The customer has to confirm small deposits. */
export const isLinkedAccountInVerifyStatus = (account?: TransferAccount): boolean =>
  hasStatus(account, LinkedAccountStatus.SameDayMicroDepositPending);
/** Others than the customer have to check the account. */
export const isLinkedAccountInPendingStatus = (account?: TransferAccount): boolean =>
  hasStatus(
    account,
    LinkedAccountStatus.AutomaticMicroDepositPending,
    LinkedAccountStatus.ManualReviewPending,
  );

/** The accounts from which, or to which, money can be moved. */
export const filterTransferLinkedAccountsByDirection = <Account extends TransferAccount>(
  accounts: Account[],
  direction: 'from' | 'to',
): Account[] =>
  accounts.filter((account) =>
    hasPermission(
      account,
      direction === 'from' ? LinkedAccountPermission.OdfiPull : LinkedAccountPermission.OdfiPush,
    ),
  );

/**
 * Refuses in one case only: the customer may not transfer from linked accounts, the direction is
 * 'from' and the account is a linked one. With the flag off, a pocket on the 'from' side still
 * passes, and so does a linked account on the 'to' side.
 */
export const isUserNotFeatureRestrictedForLinkedAccount = ({
  account,
  direction,
  userCanTransferFromLinkedAccount,
}: {
  account: TransferAccount;
  direction: 'from' | 'to';
  userCanTransferFromLinkedAccount: boolean;
}): boolean =>
  userCanTransferFromLinkedAccount || direction !== 'from' || !isLinkedAccount(account);

/**
 * The expired statuses aren't in this list, so filterInvalidLinkedAccounts keeps expired accounts
 * while isOfNoUse counts them.
 */
const UNUSABLE: LinkedAccountStatus[] = [
  LinkedAccountStatus.Unlinked,
  LinkedAccountStatus.Declined,
  LinkedAccountStatus.ManualReviewDeclined,
];

/** Leaves out accounts that are gone or refused for good. */
export const filterInvalidLinkedAccounts = (accounts: LinkedAccount[]): LinkedAccount[] =>
  accounts.filter(({ status }) => !UNUSABLE.includes(status));

/** An expired account can be removed or linked anew, and moves no money before that. */
export const isExpired = ({ status }: Pick<LinkedAccount, 'status'>): boolean =>
  status === LinkedAccountStatus.Expired ||
  status === LinkedAccountStatus.AutomaticVerificationExpired;

/** Whether no money will be moved with it, however long the customer waits. */
export const isOfNoUse = (account: Pick<LinkedAccount, 'status'>): boolean =>
  isExpired(account) || UNUSABLE.includes(account.status);

export const pickLinkedAccountsByStatus = (
  accounts: LinkedAccount[],
  wanted: LinkedAccountStatus,
): LinkedAccount[] => accounts.filter(({ status }) => status === wanted);
export const excludeLinkedAccountsByStatus = (
  accounts: LinkedAccount[],
  unwanted: LinkedAccountStatus,
): LinkedAccount[] => accounts.filter(({ status }) => status !== unwanted);

export const LinkedAccountsStatus = {
  None: 'None',
  /** There are some, but none that works. */
  Unhealthy: 'Unhealthy',
  One: 'One',
  Multiple: 'Multiple',
} as const;

/**
 * Built from the keys, not the values, so each key above has to be spelled like its value.
 */
export type LinkedAccountsStatus = keyof typeof LinkedAccountsStatus;

const isHealthy = (account: LinkedTransferAccount | DebitCardTransferAccount): boolean =>
  isLinkedAccount(account)
    ? account.account.status === LinkedAccountStatus.Active
    : account.account.device_status.status === 'AVAILABLE';

/**
 * The count takes in accounts that don't work: one active and one expired account give Multiple,
 * whereas two expired ones give Unhealthy.
 */
export function getLinkedAccountsStatus(
  accounts: (LinkedTransferAccount | DebitCardTransferAccount)[],
): LinkedAccountsStatus {
  // Must come before the next check, since some() is false for an empty list and would turn None
  // into Unhealthy.
  if (accounts.length === 0) return LinkedAccountsStatus.None;
  if (!accounts.some(isHealthy)) return LinkedAccountsStatus.Unhealthy;
  return accounts.length === 1 ? LinkedAccountsStatus.One : LinkedAccountsStatus.Multiple;
}
