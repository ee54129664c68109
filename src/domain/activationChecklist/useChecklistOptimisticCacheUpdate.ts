import { useCallback } from 'react';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { setChecklistCompletedTask } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  bankingChecklistApi,
  isOver,
  selectVisibleActivationChecklist,
} from './bankingChecklistApi';

/** For whatever finishes a task's action: the checklist shows it done before the back end says so. */
export function useChecklistOptimisticCacheUpdate() {
  const dispatch = useAppDispatch();
  const getChecklist = useLazySelector(selectVisibleActivationChecklist);
  const getUserId = useLazySelector(selectUserId);

  return useCallback(
    (taskType: string) => {
      const checklist = getChecklist();
      if (!checklist || isOver(checklist)) return;
      const index = checklist.tasks.findIndex(({ client_key }) => client_key === taskType);
      if (checklist.tasks[index]?.is_completed !== false) return;
      dispatch(setChecklistCompletedTask({ taskType }));
      dispatch(
        bankingChecklistApi.util.updateQueryData(
          'getBankingActivationChecklist',
          { userId: getUserId() },
          ([first]) => {
            const task = first?.tasks[index];
            if (!first || !task) return;
            task.is_completed = true;
            first.completed_tasks += 1;
          },
        ),
      );
    },
    [dispatch, getChecklist, getUserId],
  );
}
