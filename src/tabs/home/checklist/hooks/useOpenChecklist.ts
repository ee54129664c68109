import { useNavigation } from '@react-navigation/native';
import {
  useDismissChecklistMutation,
  useEnrollIntoChecklistMutation,
} from '@/domain/activationChecklist/bankingChecklistApi';
import type { BankingActivationChecklist } from '@/domain/activationChecklist/endpoints';

/** What the tile does: it enrols who isn't yet, then opens the checklist, or puts a finished one away. */
export function useOpenChecklist(userId: string) {
  const { navigate } = useNavigation();
  const [enroll] = useEnrollIntoChecklistMutation();
  const [dismiss] = useDismissChecklistMutation();

  return async (checklist: BankingActivationChecklist) => {
    const { checklist_id, progress_status, completed_tasks, total_tasks } = checklist;
    const body = { user_id: userId, checklist_id };
    if (progress_status === 'WAITING_ENROLLMENT') {
      const { error } = await enroll(body);
      if (error) return;
    }
    if (completed_tasks >= total_tasks) await dismiss(body);
    else navigate('AccountActivationChecklist', { product: 'Cash' });
  };
}
