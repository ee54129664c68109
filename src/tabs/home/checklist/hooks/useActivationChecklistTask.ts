import { showActivationChecklistTask } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingActivationChecklistQuery } from '@/domain/activationChecklist/bankingChecklistApi';
import { selectVisibleActivationChecklist } from '@/domain/activationChecklist/checklistSelectors';
import { isOver } from '@/domain/activationChecklist/isChecklistExpired';
import { useRefreshWithHome } from '@/domain/l1Queries/refreshHome';
import { isWeb } from '@/platform/os/isWeb';
import type { BalanceTask, TaskResult } from '../../tasks/BalanceTask';
import { useOpenChecklist } from './useOpenChecklist';

/** The checklist as one task of the home screen, while there is one to finish. */
export function useActivationChecklistTask(): TaskResult {
  const userId = useAppSelector(selectUserId);
  const isOffered = useAppSelector(showActivationChecklistTask);
  const { isLoading, isUninitialized, refetch } = useGetBankingActivationChecklistQuery(
    { userId },
    { skip: !isOffered || !userId },
  );
  // Steps are finished outside the app too, as by a purchase.
  useRefreshWithHome(() => isUninitialized || refetch());
  const checklist = useAppSelector(selectVisibleActivationChecklist);
  const openChecklist = useOpenChecklist(userId);
  if (!isOffered || !checklist || isWeb() || isOver(checklist)) return { isLoading };

  const { tile } = checklist.client_display;
  const task: BalanceTask = {
    key: 'activation-checklist-task-cell',
    testID: 'activation-checklist-task-cell',
    header: tile.header,
    subheader: tile.subheader,
    analytics: ['ActivationChecklistTask'],
    extras: [
      { name: 'TileCtaText', value: tile.cta_text },
      { name: 'CompletedTasks', value: checklist.completed_tasks },
      { name: 'TotalTasks', value: checklist.total_tasks },
      { name: 'DaysLeft', value: checklist.expire_in_days },
      { name: 'ExpiresAt', value: checklist.expires_at },
    ],
    onPress: () => openChecklist(checklist),
  };
  return { isLoading, task };
}
