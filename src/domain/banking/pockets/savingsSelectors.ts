import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import { type BankingPocket, OwnerRelation, PocketType } from '../endpoints';
import { commonInterestRateLabel, getPocketSplitInterestRate } from './pocketInterest';
import {
  byName,
  isUserGeneratedPocket,
  savePocketSortFunction,
  sumAvailableBalances,
} from './pocketRules';
import {
  selectAutosavePocket,
  selectBankingPockets,
  selectDefaultSavePocket,
  selectDefaultSpendPocket,
  selectOrrinSavePocket,
} from './pocketSelectors';

const SAVINGS_TYPES: PocketType[] = [PocketType.Saving, PocketType.PayAutosave];

const makeSelectList = (choose: (pockets: BankingPocket[]) => BankingPocket[]) =>
  sharedSelector((userId: string) => createSelector([selectBankingPockets(userId)], choose));

export const selectSavingsPockets = makeSelectList((pockets) =>
  pockets.filter(({ type }) => SAVINGS_TYPES.includes(type)),
);

/** All but the goals: those that the system made, the partner's, and what saves itself. */
export const selectDefaultSavingsPockets = sharedSelector((userId: string) =>
  createSelector(
    [selectSavingsPockets(userId), selectOrrinSavePocket(userId), selectAutosavePocket(userId)],
    (pockets, ...others) =>
      [...pockets.filter((pocket) => !isUserGeneratedPocket(pocket)), ...others]
        .filter((pocket) => pocket !== undefined)
        // The order customers know from every list of accounts.
        .sort(savePocketSortFunction),
  ),
);

export const selectUserCreatedOrSharedSavingsPockets = sharedSelector((userId: string) =>
  createSelector([selectSavingsPockets(userId)], (pockets) =>
    pockets
      .filter(
        ({ type, is_default, context_user_relation }) =>
          type !== PocketType.PayAutosave &&
          (context_user_relation === OwnerRelation.Member || !is_default),
      )
      .sort(byName),
  ),
);

/** The goals the customer sees, also those that others share. */
export const selectSavingsGoals = makeSelectList((pockets) =>
  pockets.filter(isUserGeneratedPocket).sort(byName),
);

export const selectUserCreatedSavingsGoals = sharedSelector((userId: string) =>
  createSelector([selectSavingsGoals(userId)], (goals) =>
    goals.filter(({ context_user_relation }) => context_user_relation === OwnerRelation.Owner),
  ),
);
export const selectUserCreatedSavingsGoalsCount = sharedSelector((userId: string) =>
  createSelector([selectUserCreatedSavingsGoals(userId)], (goals) => goals.length),
);

export const selectPocketsForAccountNumberDisplay = sharedSelector((userId: string) =>
  createSelector(
    [
      selectDefaultSpendPocket(userId),
      selectDefaultSavePocket(userId),
      selectUserCreatedSavingsGoals(userId),
    ],
    (spending, saving, goals) =>
      [spending, saving, ...goals].filter((pocket) => pocket !== undefined),
  ),
);

/** All that the lists of the savings tab add up to. */
export const selectSavingsPocketsAvailableBalance = sharedSelector((userId: string) =>
  createSelector(
    [selectDefaultSavingsPockets(userId), selectSavingsGoals(userId)],
    (pockets, goals) => sumAvailableBalances([...pockets, ...goals]),
  ),
);

export const selectSavingsGoalsCommonInterestRate = sharedSelector((userId: string) =>
  createSelector([selectSavingsGoals(userId)], commonInterestRateLabel),
);
export const selectDefaultSavingsPocketsCommonInterestRate = sharedSelector((userId: string) =>
  createSelector([selectDefaultSavingsPockets(userId)], commonInterestRateLabel),
);
export const selectIsSavingsSplitApyVisible = sharedSelector((userId: string) =>
  createSelector([selectSavingsPockets(userId)], (pockets) =>
    pockets.some((pocket) => getPocketSplitInterestRate(pocket) !== undefined),
  ),
);
