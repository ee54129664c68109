import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/sharedSelector';
import type { WalletDevicesArgs } from '@/domain/banking/endpoints/bankingWalletDevicesApi';
import { selectAllSavedDebitCardWalletDevices } from '@/domain/banking/linkedAccounts/walletDeviceSelectors';
import { selectAllPockets } from '@/domain/banking/pockets/pocketSelectors';
import { selectAllCreditBuilderPockets } from '@/domain/creditBuilder/creditBuilderSelectors';
import { isBaseTransferAccountAvailable } from './isBaseTransferAccountAvailable';
import { selectAllLinkedAccounts } from './linkedAccountSelectors';
import {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  type TransferAccount,
} from './TransferAccount';
import { toPocketAccounts } from './toPocketAccounts';

export const selectAllPocketTransferAccounts = sharedSelector((userId: string) =>
  createSelector([selectAllPockets(userId)], toPocketAccounts),
);

export const selectAllWalletDeviceTransferAccounts = sharedSelector((args: WalletDevicesArgs) =>
  createSelector([selectAllSavedDebitCardWalletDevices(args)], (devices) =>
    devices.map((device) => new DebitCardTransferAccount(device)),
  ),
);

/** With the credit builder accounts of `pocketIds`, their ids in one text. */
export const selectAllTransferAccounts = sharedSelector((userId: string, pocketIds?: string) =>
  createSelector(
    [
      selectAllPocketTransferAccounts(userId),
      selectAllLinkedAccounts(userId),
      selectAllWalletDeviceTransferAccounts({ oneTimeUse: 'false', userId }),
      selectAllCreditBuilderPockets(pocketIds ?? ''),
    ],
    (pockets, linkedAccounts, cards, builderPockets): TransferAccount[] => [
      ...pockets,
      ...linkedAccounts.map((account) => new LinkedTransferAccount(account)),
      ...cards,
      ...toPocketAccounts(builderPockets),
    ],
  ),
);

export const selectTransferAccountById = sharedSelector(
  ({ userId, accountId, pocketIds }: { userId: string; accountId?: string; pocketIds?: string }) =>
    createSelector([selectAllTransferAccounts(userId, pocketIds)], (accounts) =>
      accounts.find(({ id }) => id === accountId),
    ),
);

/** The account that pays; as long as none is set, the first that can. */
export const selectTransferAccountByPaymentId = sharedSelector(
  (userId: string, minBalance: number, paymentId?: string) =>
    createSelector([selectAllTransferAccounts(userId)], (accounts) =>
      accounts.find((account) =>
        paymentId
          ? account.id === paymentId
          : isBaseTransferAccountAvailable(account, { minBalance }),
      ),
    ),
);
