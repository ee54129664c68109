/*
 * Reads a customer's linked accounts from the banking API's cached result and narrows them step by
 * step. selectAllLinkedAccounts drops the unusable records, the active and inactive lists split
 * what is left, and the last two selectors look into the active list.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import { getBankingLinkedAccountsSelect } from '@/domain/banking/bankingLinkedAccountsApi';
import { type LinkedAccount, LinkedAccountStatus } from '@/domain/banking/endpoints';
import {
  excludeLinkedAccountsByStatus,
  filterInvalidLinkedAccounts,
  pickLinkedAccountsByStatus,
} from './linkedAccountRules';

/**
 * Until there is data the shared EMPTY_ARRAY is returned; a new array each time would make the
 * selectors built on this one compute again.
 */
export const selectAllLinkedAccounts = sharedSelector(
  (userId: string, nameWithoutLastFour: boolean = true) =>
    createSelector(
      [getBankingLinkedAccountsSelect({ userId, nameWithoutLastFour })],
      ({ data }): LinkedAccount[] => (data ? filterInvalidLinkedAccounts(data) : EMPTY_ARRAY),
    ),
);

export const selectAllActiveLinkedAccounts = sharedSelector((userId: string) =>
  createSelector([selectAllLinkedAccounts(userId)], (accounts) =>
    pickLinkedAccountsByStatus(accounts, LinkedAccountStatus.Active),
  ),
);
/**
 * Holds pending and expired accounts, but no unlinked or declined ones, as those are already gone
 * from selectAllLinkedAccounts.
 */
export const selectAllInactiveLinkedAccounts = sharedSelector((userId: string) =>
  createSelector([selectAllLinkedAccounts(userId)], (accounts) =>
    excludeLinkedAccountsByStatus(accounts, LinkedAccountStatus.Active),
  ),
);

/** Only an active one. */
export const selectLinkedAccount = sharedSelector((userId: string, linkedAccountId: string) =>
  createSelector([selectAllActiveLinkedAccounts(userId)], (accounts) =>
    accounts.find(({ linked_account_id }) => linked_account_id === linkedAccountId),
  ),
);
export const selectHasActiveLinkedAccounts = sharedSelector((userId: string) =>
  createSelector([selectAllActiveLinkedAccounts(userId)], (accounts) => accounts.length > 0),
);
