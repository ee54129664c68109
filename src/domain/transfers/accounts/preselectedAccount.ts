/*
 * Finds the account to fill in on one side of a transfer. The arguments settle beforehand which of
 * three ways is taken: a linked bank account, a pocket of a given type, or the account with a
 * given id. The selector then searches the customer's accounts in that way and gives undefined
 * when nothing fits.
 */
import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import type { PocketType } from '@/domain/banking/endpoints';
import { isPocketAccount } from './accountKinds';
import { filterUnsupportedDebitCard } from './debitCardRules';
import {
  filterTransferLinkedAccountsByDirection,
  isUserNotFeatureRestrictedForLinkedAccount,
} from './linkedAccountRules';
import { selectValidTransferLinkedAccounts } from './offeredAccounts';
import type { TransferAccount } from './TransferAccount';
import { selectAllTransferAccounts } from './transferAccountSelectors';
import type { TransferType } from './transferTypes';

type Args = {
  userId: string;
  /** The side of the transfer for which an account is looked for. */
  direction: 'from' | 'to';
  fromAccountId?: string;
  toAccountId?: string;
  transferType?: TransferType;
  pocketType?: PocketType;
  userCanTransferFromLinkedAccount: boolean;
};

export const findPocketByTypeFromBaseAccounts = (
  accounts: TransferAccount[],
  pocketType: PocketType,
) => accounts.find((account) => isPocketAccount(account) && account.account.type === pocketType);

/**
 * A transfer without a type counts as one, so the wanted pocket type is respected there too.
 */
const isBankTransfer = (type?: TransferType) =>
  type === undefined || type === 'external-to-pocket' || type === 'pocket-to-external';

/** The account that a transfer starts with on one side. */
export const selectTransferAccountByTransferType = sharedSelector((args: Args) => {
  const { userId, direction, transferType, userCanTransferFromLinkedAccount } = args;
  const accountId = direction === 'from' ? args.fromAccountId : args.toAccountId;
  const pocketType = isBankTransfer(transferType) ? args.pocketType : undefined;
  // A given id rules this out. Without one, 'external-to-pocket' starts with a bank on the 'from'
  // side, if the customer may transfer from there, and 'pocket-to-external' does on the 'to' side.
  const startsWithBank =
    !accountId &&
    (direction === 'from'
      ? transferType === 'external-to-pocket' && userCanTransferFromLinkedAccount
      : transferType === 'pocket-to-external');

  return createSelector(
    [selectAllTransferAccounts(userId), selectValidTransferLinkedAccounts({ userId })],
    (accounts, linkedAccounts): TransferAccount | undefined => {
      if (startsWithBank) {
        // The list was read without a base account, so permissions are checked here. The last
        // match is taken.
        return filterTransferLinkedAccountsByDirection(linkedAccounts, direction).at(-1);
      }
      if (!accountId && pocketType) return findPocketByTypeFromBaseAccounts(accounts, pocketType);
      // An account that has the id but fails a rule gives undefined; no other is tried.
      return accounts.find(
        (account) =>
          account.id === accountId &&
          filterUnsupportedDebitCard({ account }) &&
          isUserNotFeatureRestrictedForLinkedAccount({
            account,
            direction,
            userCanTransferFromLinkedAccount,
          }),
      );
    },
  );
});
