/*
 * Chooses the account that pays when the customer hasn't settled on one that will do. Loans prefer
 * the customer's own pockets and turn to an outside account, a linked bank or a card, when no
 * pocket fits. The last selector instead compares a few pockets by balance and takes the fullest.
 */
import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import {
  selectDefaultSavePocket,
  selectDefaultSpendPocket,
} from '@/domain/banking/pockets/pocketSelectors';
import { isPocketAccount } from './accountKinds';
import { selectValidTransferLinkedAccounts } from './offeredAccounts';
import { selectSetAsideFundsPaymentSourcePockets } from './pocketAccountLists';
import type { PocketTransferAccount, TransferAccount } from './TransferAccount';
import {
  isBaseTransferAccountAvailable,
  selectAllWalletDeviceTransferAccounts,
  selectTransferAccountById,
  toPocketAccounts,
} from './transferAccountSelectors';

/** The first bank that is linked, else the first card that works. */
const selectOutsideAccount = sharedSelector((userId: string) =>
  createSelector(
    [
      selectValidTransferLinkedAccounts({ userId }),
      selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
    ],
    ([linkedAccount], cards): TransferAccount | undefined =>
      linkedAccount ?? cards.find((card) => isBaseTransferAccountAvailable(card)),
  ),
);

/**
 * Looks at no balance: an empty checking pocket still wins over an outside account. The amount
 * counts only in selectLoanDefaultPaymentMethod.
 */
export const selectLoanDefaultPaymentAccountId = sharedSelector((userId: string) =>
  createSelector(
    [selectDefaultSpendPocket(userId), selectOutsideAccount(userId)],
    (checking, outsideAccount) => checking?.pocket_id ?? outsideAccount?.id,
  ),
);

/** The account that was chosen, unless it is a pocket that holds too little. */
export const selectLoanDefaultPaymentMethod = sharedSelector(
  (userId: string, amount: number, accountId?: string) =>
    createSelector(
      [
        selectTransferAccountById({ userId, accountId }),
        selectDefaultSpendPocket(userId),
        selectDefaultSavePocket(userId),
        selectOutsideAccount(userId),
      ],
      (chosen, checking, savings, outsideAccount): TransferAccount | undefined => {
        // A chosen bank account or card is returned as it is, without a look at its status or at
        // the amount.
        if (chosen && !isPocketAccount(chosen)) return chosen;
        // The order sets the preference: chosen pocket, checking, savings. For an amount of 50, a
        // chosen pocket with 20, checking with 60 and savings with 500 give checking. If none
        // holds enough, the outside account is used, which can be undefined.
        return (
          [chosen, ...toPocketAccounts([checking, savings])].find(
            (pocket) => pocket && pocket.availableBalance >= amount,
          ) ?? outsideAccount
        );
      },
    ),
);

/** The last of those that hold most. */
export const findHighestBalance = (accounts: PocketTransferAccount[]) =>
  accounts.reduce<PocketTransferAccount | undefined>(
    (highest, account) =>
      !highest || account.availableBalance >= highest.availableBalance ? account : highest,
    undefined,
  );

/**
 * On a tie the later source pocket wins, so the order in selectSetAsideFundsPaymentSourcePockets
 * matters: balances of 100, 100 and 40 give the second.
 */
export const selectCBTransferPocketWithHighestBalance = sharedSelector((userId: string) =>
  createSelector([selectSetAsideFundsPaymentSourcePockets(userId)], findHighestBalance),
);
