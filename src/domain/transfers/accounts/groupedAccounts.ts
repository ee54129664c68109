/*
 * Splits a customer's pocket accounts into one checking account and the rest. The accounts come
 * from the store through other selectors, are narrowed by a test where a purpose demands one, and
 * then go through groupAccounts. Since createSelector computes anew only when its inputs change, a
 * grouped result keeps its identity while the lists behind it stay the same.
 */
import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/sharedSelector';
import {
  isAllowableCashInPocketType,
  isAllowableCashOutPocketType,
  isAllowableRdcPocketType,
  isCheckingPocketAccount,
} from './accountKinds';
import { selectPocketTransferAccountsWithoutBorrowing } from './pocketAccountLists';
import type { PocketTransferAccount } from './TransferAccount';
import { selectAllPocketTransferAccounts } from './transferAccountSelectors';

export type GroupedAccounts = {
  checkingAccount?: PocketTransferAccount;
  savingsAccounts: PocketTransferAccount[];
};

/**
 * Given savings A, checking B and checking C, it returns B as checkingAccount and [A, C] as
 * savingsAccounts: just the first checking account leaves the list.
 */
export function groupAccounts(accounts: PocketTransferAccount[]): GroupedAccounts {
  const checkingAccount = accounts.find(isCheckingPocketAccount);
  return {
    checkingAccount,
    savingsAccounts: accounts.filter((account) => account !== checkingAccount),
  };
}

export const selectGroupedPocketTransferAccounts = sharedSelector((userId: string) =>
  createSelector([selectPocketTransferAccountsWithoutBorrowing(userId)], groupAccounts),
);

/**
 * The test runs before the grouping, so a checking account that fails it appears in neither part
 * of the result.
 */
const makeSelectGrouped = (test: (account: PocketTransferAccount) => boolean) =>
  sharedSelector(({ userId }: { userId: string }) =>
    createSelector([selectAllPocketTransferAccounts(userId)], (accounts) =>
      groupAccounts(accounts.filter(test)),
    ),
  );

/** Where cash handed in at a store can go, and from where it can come. */
export const selectBarcodeCashInAccounts = makeSelectGrouped(isAllowableCashInPocketType);
export const selectBarcodeCashOutAccounts = makeSelectGrouped(isAllowableCashOutPocketType);
/** Where checks can be deposited. */
export const selectRdcAccounts = makeSelectGrouped(isAllowableRdcPocketType);

export const selectAllRdcAccounts = sharedSelector(({ userId }: { userId: string }) =>
  createSelector([selectAllPocketTransferAccounts(userId)], (accounts) =>
    accounts.filter(isAllowableRdcPocketType),
  ),
);
