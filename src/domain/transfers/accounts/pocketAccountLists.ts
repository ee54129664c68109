/*
 * Gathers a customer's pockets into the account lists that different transfers need. Single
 * pockets and groups of pockets are read by their own selectors, put in a fixed order and turned
 * into transfer accounts by toPocketAccounts. The later selectors build on these lists: some add
 * cards, some pick the pocket a transfer starts with, and others split the accounts into checking
 * and the rest. The order of the inputs is the order of the result, so moving one changes what
 * first-match searches find.
 */
import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import type { BankingPocket } from '@/domain/banking/endpoints';
import {
  selectAutosavePocket,
  selectDefaultSavePocket,
  selectDefaultSpendPocket,
  selectOrrinSavePocket,
  selectPayAutosavePocket,
  selectSharedDefaultSavePockets,
  selectVantuDebitPocket,
} from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import {
  isAllowableCashInPocketType,
  isAllowableCashOutPocketType,
  isAllowableRdcPocketType,
  isCheckingPocketAccount,
} from './accountKinds';
import type { PocketTransferAccount, TransferAccount } from './TransferAccount';
import {
  selectAllPocketTransferAccounts,
  selectAllWalletDeviceTransferAccounts,
  toPocketAccounts,
} from './transferAccountSelectors';

/** All that hold the customer's money; the credit line holds the bank's. */
export const selectPocketTransferAccountsWithoutBorrowing = sharedSelector((userId: string) =>
  createSelector(
    [
      selectVantuDebitPocket(userId),
      selectDefaultSavePocket(userId),
      selectSharedDefaultSavePockets(userId),
      selectAutosavePocket(userId),
      selectPayAutosavePocket(userId),
      selectOrrinSavePocket(userId),
      selectSavingsGoals(userId),
    ],
    (checking, savings, shared, autosave, payAutosave, orrinSave, goals) =>
      toPocketAccounts([checking, savings, ...shared, autosave, payAutosave, orrinSave, ...goals]),
  ),
);

/**
 * Narrower than the list above: the two autosave pockets and the one from selectOrrinSavePocket
 * are left out.
 */
export const selectPocketTransferCheckingAndSavingAccounts = sharedSelector((userId: string) =>
  createSelector(
    [
      selectVantuDebitPocket(userId),
      selectDefaultSavePocket(userId),
      selectSharedDefaultSavePockets(userId),
      selectSavingsGoals(userId),
    ],
    (checking, savings, shared, goals) =>
      toPocketAccounts([checking, savings, ...shared, ...goals]),
  ),
);
/**
 * The same list without the shared savings pockets.
 */
export const selectOwnedPocketTransferCheckingAndSavingAccounts = sharedSelector((userId: string) =>
  createSelector(
    [selectVantuDebitPocket(userId), selectDefaultSavePocket(userId), selectSavingsGoals(userId)],
    (checking, savings, goals) => toPocketAccounts([checking, savings, ...goals]),
  ),
);

/**
 * Keep the order of these three: findHighestBalance takes the last of equal balances, so the pay
 * autosave pocket beats savings, and savings beats spending.
 */
export const selectSetAsideFundsPaymentSourcePockets = sharedSelector((userId: string) =>
  createSelector(
    [
      selectDefaultSpendPocket(userId),
      selectDefaultSavePocket(userId),
      selectPayAutosavePocket(userId),
    ],
    (...pockets) => toPocketAccounts(pockets),
  ),
);

/** What can pay for crypto and investments. */
export const selectAssetTransferFundingAccounts = sharedSelector(
  (userId: string, includeCards: boolean = true) =>
    createSelector(
      [
        selectPocketTransferAccountsWithoutBorrowing(userId),
        selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
      ],
      (pockets, cards): TransferAccount[] => (includeCards ? [...pockets, ...cards] : pockets),
    ),
);

/** The pocket asked for, else the checking pocket unless there is to be none. */
export const selectInitialTransferMoneySourcePocket = sharedSelector(
  ({
    userId,
    pocketId,
    useFallback = true,
  }: {
    userId: string;
    pocketId?: string;
    /**
     * When false, a pocket that isn't found gives undefined, and the checking pocket isn't put in
     * its place.
     */
    useFallback?: boolean;
  }) =>
    createSelector(
      [selectPocketTransferAccountsWithoutBorrowing(userId), selectVantuDebitPocket(userId)],
      (transferAccounts, checking) =>
        getTransferAccountOrFallback({
          pocketId,
          transferAccounts,
          fallbackPocket: useFallback ? checking : undefined,
        }),
    ),
);

/**
 * Takes no pocket id: the destination is the checking pocket, whatever other pockets there are.
 */
export const selectInitialAddMoneyDestinationPocket = sharedSelector(
  ({ userId }: { userId: string }) =>
    createSelector([selectVantuDebitPocket(userId)], (checking) => toPocketAccounts([checking])[0]),
);

/** The account that was asked for, else that of the pocket to fall back on. */
export function getTransferAccountOrFallback({
  pocketId,
  transferAccounts,
  fallbackPocket,
}: {
  pocketId?: string;
  transferAccounts: PocketTransferAccount[];
  fallbackPocket?: BankingPocket;
}): PocketTransferAccount | undefined {
  // An id that isn't in the list raises no error and leads to the fallback, just like a missing
  // id.
  const account = transferAccounts.find(({ id }) => id === pocketId);
  // The fallback pocket is converted here and isn't looked up, so it needn't be among
  // transferAccounts.
  return account ?? toPocketAccounts([fallbackPocket])[0];
}

type GroupedAccounts = {
  checkingAccount?: PocketTransferAccount;
  savingsAccounts: PocketTransferAccount[];
};

/**
 * Without a checking account, checkingAccount is undefined and all accounts stay in
 * savingsAccounts, as none of them equals undefined. With two, the second lands in
 * savingsAccounts, because the comparison is by reference and leaves out only the one that was
 * found.
 */
function groupAccounts(accounts: PocketTransferAccount[]): GroupedAccounts {
  const checkingAccount = accounts.find(isCheckingPocketAccount);
  return {
    checkingAccount,
    savingsAccounts: accounts.filter((account) => account !== checkingAccount),
  };
}

/**
 * The checking pocket is named apart, and the others keep the order of the list: savings, shared,
 * autosave, and goals at the end.
 */
export const selectGroupedPocketTransferAccounts = sharedSelector((userId: string) =>
  createSelector([selectPocketTransferAccountsWithoutBorrowing(userId)], groupAccounts),
);

/**
 * Filters before it groups. If the checking pocket fails the test, checkingAccount is undefined
 * even though the customer has one. As a const it must stand above the selectors that call it
 * while the module loads.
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

/**
 * The same accounts as in selectRdcAccounts, but in one flat list that keeps the store's order.
 */
export const selectAllRdcAccounts = sharedSelector(({ userId }: { userId: string }) =>
  createSelector([selectAllPocketTransferAccounts(userId)], (accounts) =>
    accounts.filter(isAllowableRdcPocketType),
  ),
);
