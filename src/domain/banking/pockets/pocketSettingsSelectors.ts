import { createSelector } from '@reduxjs/toolkit';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type BankingPocket, OwnerRelation, type PocketMember } from '../endpoints';
import { selectDefaultSpendPocket, selectPocket } from './pocketSelectors';

const makeSelectOfPocket = <Result>(read: (pocket?: BankingPocket) => Result) =>
  sharedSelector((userId: string, pocketId: string) =>
    createSelector([selectPocket(userId, pocketId)], read),
  );

export const selectMembers = makeSelectOfPocket(
  (pocket): PocketMember[] => pocket?.members ?? EMPTY_ARRAY,
);
export const selectSharedPocketMembers = makeSelectOfPocket((pocket) => pocket?.members);

export const selectBankingPocketDeleteRequirements = makeSelectOfPocket(
  (pocket) => pocket?.delete_requirements,
);

const requirementsOfOwner = (pocket?: BankingPocket) =>
  pocket?.context_user_relation === OwnerRelation.Owner
    ? pocket.delete_requirements?.delete_pocket_requirements
    : undefined;

/** Whether there is something to do before the customer can delete the goal. */
export const selectIsCanDeleteGoal = makeSelectOfPocket(
  (pocket) => (requirementsOfOwner(pocket)?.length ?? 0) > 0,
);
/** Whether all of it is done. */
export const isGoalDeletable = (pocket?: BankingPocket) =>
  requirementsOfOwner(pocket)?.every(({ is_met }) => is_met) ?? false;
export const selectIsGoalDeletable = makeSelectOfPocket(isGoalDeletable);

export const selectOverdraftStatus = sharedSelector((userId: string) =>
  createSelector([selectDefaultSpendPocket(userId)], (pocket) =>
    pocket?.overdraft_enabled
      ? templateTs1('overdraftProtectionOnText', {
          overdraftAmount: safeToCurrencyFormat({ value: pocket.deminimis_amt }),
        })
      : templateTs1('overdraftProtectionOffText'),
  ),
);
