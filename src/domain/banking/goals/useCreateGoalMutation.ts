import { useState } from 'react';
import { explainFailure } from '@/core/api/explainFailure';
import { isReplyLost } from '@/core/api/lostReply';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { type MadeGoal, makeGoal, type NewGoal } from './makeGoal';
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

/** Also where nobody knows yet, another try makes no second goal. */
const explain = (error: unknown) =>
  isReplyLost(error)
    ? {
        headerText: templateTs1('goalUnconfirmedHeader'),
        subheaderText: templateTs1('goalUnconfirmedSubheader'),
      }
    : explainFailure(error, undefined, {
        headerText: templateTs1('goalNotMadeHeader'),
        subheaderText: templateTs1('goalNotMadeSubheader'),
      });
