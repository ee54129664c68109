/*
 * Builds the lists of accounts that can stand on one side of a transfer when the other side may
 * already be chosen. Each selector takes records from the store, wraps them as transfer accounts
 * where needed and, in most cases, hands them to offer, which runs the selection rules on each
 * pair. The linked account selectors share makeSelectLinked and differ in the records they start
 * from and in how they choose among them.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { sharedSelector } from '@/core/store/selectors';
import {
  selectAllAvailableAndUnavailableDebitCardWalletDevices,
  type WalletDevicesArgs,
} from '@/domain/banking/bankingWalletDevicesApi';
import type { LinkedAccount } from '@/domain/banking/endpoints';
import { selectUserCreatedOrSharedSavingsPockets } from '@/domain/banking/pockets/savingsSelectors';
import {
  runAccountSelectionRules,
  runODFIPullRestrictedLinkedAccountSelectionRules,
} from '../rules/accountSelectionRules';
import {
  isCreditBuilderV2Pocket,
  isCreditLinePocket,
  isPosLoanPocket,
  isSystemGeneratedPocket,
} from './accountKinds';
import {
  selectAllActiveLinkedAccounts,
  selectAllInactiveLinkedAccounts,
  selectAllLinkedAccounts,
} from './linkedAccountSelectors';
import {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  type TransferAccount,
} from './TransferAccount';
import { selectAllPocketTransferAccounts, toPocketAccounts } from './transferAccountSelectors';

/** The account on the other side, and on which side the offered ones will stand. */
type Offer = { baseAccount?: TransferAccount; direction?: 'from' | 'to' };
/**
 * The direction is that of the offered accounts: with 'from', baseAccount is the one that receives
 * the money.
 */
type UserOffer = Offer & { userId: string };

/** Without another side everything is offered. */
function offer<Account extends TransferAccount>(
  accounts: Account[],
  { baseAccount, direction }: Offer,
  checkPermissions = true,
): Account[] {
  // Both are needed to form a pair, so if either is missing the rules don't run and the list comes
  // back unfiltered.
  if (!baseAccount || !direction) return accounts;
  // The rules take the source first and the destination second. With direction 'from' the offered
  // account is the source; with 'to' the base account is. Swapping them would check the transfer
  // the wrong way round.
  return accounts.filter((account) =>
    direction === 'from'
      ? runAccountSelectionRules(account, baseAccount, checkPermissions)
      : runAccountSelectionRules(baseAccount, account, checkPermissions),
  );
}

/**
 * Credit line, loan and credit builder pockets are taken out before the rules run, so they stay
 * out even when there is no base account.
 */
export const selectValidSystemPocketTransferAccounts = sharedSelector((args: UserOffer) =>
  createSelector([selectAllPocketTransferAccounts(args.userId)], (accounts) =>
    offer(
      accounts.filter(
        (account) =>
          isSystemGeneratedPocket(account) &&
          !isCreditLinePocket(account) &&
          !isPosLoanPocket(account) &&
          !isCreditBuilderV2Pocket(account),
      ),
      args,
    ),
  ),
);

export const selectValidUserPocketTransferAccounts = sharedSelector((args: UserOffer) =>
  createSelector([selectUserCreatedOrSharedSavingsPockets(args.userId)], (pockets) =>
    offer(toPocketAccounts(pockets), args),
  ),
);

/**
 * The params choose which devices are read; only the base account and the direction are passed on
 * to offer.
 */
export const selectValidWalletDeviceTransferAccount = sharedSelector(
  ({ params, ...args }: Offer & { params: WalletDevicesArgs }) =>
    createSelector([selectAllAvailableAndUnavailableDebitCardWalletDevices(params)], (devices) =>
      offer(
        devices.map((device) => new DebitCardTransferAccount(device)),
        args,
      ),
    ),
);

/**
 * The records are wrapped in new objects whenever the list is computed, so compare these accounts
 * by id and not by reference.
 */
const makeSelectLinked = (
  selectRecords: (userId: string) => (state: RootState) => LinkedAccount[],
  choose: (accounts: LinkedTransferAccount[], args: Offer) => LinkedTransferAccount[],
) =>
  sharedSelector((args: UserOffer) =>
    createSelector([selectRecords(args.userId)], (records) =>
      choose(
        records.map((record) => new LinkedTransferAccount(record)),
        args,
      ),
    ),
  );

/**
 * Starts from active accounts only, and offer keeps its default of checking permissions because
 * makeSelectLinked passes it just two arguments.
 */
export const selectValidTransferLinkedAccounts = makeSelectLinked(
  selectAllActiveLinkedAccounts,
  offer,
);
/**
 * Pending and expired accounts are among the records here, unlike in the selector above.
 */
export const selectTransferLinkedAccounts = makeSelectLinked(selectAllLinkedAccounts, offer);
/** Also those that allow no such transfer, for lists that say so. */
export const selectAllTransferLinkedAccounts = makeSelectLinked(
  selectAllLinkedAccounts,
  (accounts, args) => offer(accounts, args, false),
);
/** Those from which the transfer can't take money. */
export const selectODFIPullRestrictedTransferLinkedAccounts = makeSelectLinked(
  selectAllActiveLinkedAccounts,
  (accounts, { baseAccount, direction }) => {
    if (!baseAccount || !direction) return accounts;
    // An account on the receiving side gives no money, so there is nothing to list for 'to'.
    if (direction !== 'from') return [];
    return accounts.filter((account) =>
      runODFIPullRestrictedLinkedAccountSelectionRules(account, baseAccount),
    );
  },
);
/**
 * Ignores the base account and the direction, so the list is the same for both sides.
 */
export const selectInactiveLinkedAccounts = makeSelectLinked(
  selectAllInactiveLinkedAccounts,
  (accounts) => accounts,
);
