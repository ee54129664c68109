import { useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { GoalNotMadeError, type MadeGoal, makeGoal, type NewGoal } from './makeGoal';
import './strings';

/** Makes a savings goal, and tells the customer when that failed. */
export function useCreateGoalMutation() {
  const store = useAppStore();
  const completeTask = useChecklistOptimisticCacheUpdate();
  const [isCreateGoalLoading, setIsLoading] = useState(false);

  /** Gives nothing after a failure; `onFailure` comes before the customer is told of it. */
  async function executeCreateGoal(
    goal: NewGoal,
    onFailure?: () => void,
  ): Promise<MadeGoal | undefined> {
    setIsLoading(true);
    try {
      const made = await makeGoal(store, goal);
      completeTask('create-savings-goal');
      return made;
    } catch (error) {
      onFailure?.();
      store.dispatch(showErrorModal({ ...explain(error), product: 'Savings' }));
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }
  return { executeCreateGoal, isCreateGoalLoading };
}

function explain(error: unknown): ErrorModalPayload {
  if (!(error instanceof GoalNotMadeError)) return explainTransferError(error);
  const [header, subheader] =
    error.outcome === 'refused'
      ? ['goalNotMadeHeader', 'goalNotMadeSubheader']
      : ['goalUnconfirmedHeader', 'goalUnconfirmedSubheader'];
  return { headerText: templateTs1(header), subheaderText: templateTs1(subheader) };
}
