import { createSelector } from '@reduxjs/toolkit';
import { getProfileUserSelect } from '@/core/profile/profileQueries';
import { sharedSelector } from '@/core/store/selectors';
import { selectUserFeatures } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectAllPosLoanPockets } from '@/domain/loans/loanPocketSelectors';
import { getBankingPocketsSelect } from '../bankingPocketsApi';
import { type BankingPocket, OwnerRelation, PocketType } from '../endpoints';
import { getAllPocketNamesWithRestrictedValues, templateSavingsPocketName } from './pocketNames';
import { byName, findPocket, sumAvailableBalances } from './pocketRules';

/** The customer's pockets under the names that every screen shows. */
export const selectBankingPockets = sharedSelector((userId: string) =>
  createSelector(
    [getBankingPocketsSelect({ userId }), getProfileUserSelect, selectUserFeatures],
    ({ data = [] }, profile, features) =>
      data.map((pocket) => templateSavingsPocketName(pocket, profile, features)),
  ),
);

export const selectAllPockets = selectBankingPockets;

/** A banking or a pay-later pocket. */
export const selectPocket = sharedSelector((userId: string, pocketId: string) =>
  createSelector(
    [selectBankingPockets(userId), selectAllPosLoanPockets(userId)],
    (pockets, loans) => findPocket<BankingPocket>([...pockets, ...loans], pocketId),
  ),
);

/** What a new pocket may not be called, in lower case. */
export const selectAllPocketNames = sharedSelector((userId: string) =>
  createSelector(
    [selectBankingPockets(userId), selectAllPosLoanPockets(userId)],
    (bankingPockets, loanPockets) =>
      getAllPocketNamesWithRestrictedValues({ bankingPockets, loanPockets }),
  ),
);

const makeSelectFirst = (test: (pocket: BankingPocket) => boolean) =>
  sharedSelector((userId: string) =>
    createSelector([selectBankingPockets(userId)], (pockets) => pockets.find(test)),
  );

export const selectDefaultSpendPocket = makeSelectFirst(
  ({ type, is_default }) => type === PocketType.Spending && is_default,
);
/** The same pocket as the account that the debit card pays from. */
export const selectVantuDebitPocket = selectDefaultSpendPocket;

export const selectDefaultSavePocket = makeSelectFirst(
  ({ type, is_default, context_user_relation }) =>
    type === PocketType.Saving && is_default && context_user_relation === OwnerRelation.Owner,
);
export const selectPayAutosavePocket = makeSelectFirst(
  ({ type }) => type === PocketType.PayAutosave,
);
export const selectAutosavePocket = makeSelectFirst(
  ({ type, context_user_relation }) =>
    type === PocketType.Autosave && context_user_relation === OwnerRelation.Owner,
);
export const selectOrrinSavePocket = makeSelectFirst(({ type }) => type === PocketType.OrrinSave);

/** Other customers' savings that are shared with this one. */
export const selectSharedDefaultSavePockets = sharedSelector((userId: string) =>
  createSelector([selectBankingPockets(userId)], (pockets) =>
    pockets
      .filter(
        ({ type, is_default, context_user_relation }) =>
          type === PocketType.Saving &&
          is_default &&
          context_user_relation === OwnerRelation.Member,
      )
      .sort(byName),
  ),
);

/** What the customer has. A credit line has the bank's money. */
export const selectPocketsAvailableBalance = sharedSelector((userId: string) =>
  createSelector([selectBankingPockets(userId)], (pockets) =>
    sumAvailableBalances(pockets.filter(({ type }) => type !== PocketType.Borrowing)),
  ),
);
