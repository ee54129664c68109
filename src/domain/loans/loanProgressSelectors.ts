import { createSelector } from '@reduxjs/toolkit';
import { sharedSelector } from '@/core/store/selectors';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import { selectAllPosLoanPockets } from './loanPocketSelectors';
import { progressOf } from './loanRules';

/** Percent that a group starts with, so that its ring is never quite empty. */
const FIRST_PROGRESS = 0.01;

/** How much of a loan is paid back, from 0 to 1. */
export const selectPosLoanPocketRepaymentProgress = sharedSelector(
  (userId: string, pocketId: string) =>
    createSelector(
      [selectAllPosLoanPockets(userId)],
      (pockets) => progressOf(findPocket(pockets, pocketId)) / 100,
    ),
);

/** The mean over several loans. */
export const selectPosLoanRepaymentProgressForPockets = sharedSelector(
  (userId: string, pocketIds: string[]) =>
    createSelector([selectAllPosLoanPockets(userId)], (pockets) => {
      const chosen = pockets.filter(({ pocket_id }) => pocketIds.includes(pocket_id));
      if (chosen.length === 0) return 0;
      return (
        chosen.reduce((sum, pocket) => sum + progressOf(pocket), FIRST_PROGRESS) /
        (100 * chosen.length)
      );
    }),
);
