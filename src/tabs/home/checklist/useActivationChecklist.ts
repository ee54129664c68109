import { useNavigation } from '@react-navigation/native';
import { selectQueryStatus } from '@/core/api/selectFromResult';
import { useModal } from '@/core/hooks/useModal';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  selectVisibleActivationChecklist,
  useDismissChecklistMutation,
  useGetBankingActivationChecklistQuery,
} from '@/domain/activationChecklist/bankingChecklistApi';
import { useChecklistLoadEvent } from './taskEvents';

/** The checklist as its screen shows it, and the way out of it. */
export function useActivationChecklist() {
  const { goBack } = useNavigation();
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingActivationChecklistQuery(
    { userId },
    { skip: !userId, selectFromResult: selectQueryStatus },
  );
  const checklist = useAppSelector(selectVisibleActivationChecklist);
  const [dismiss, { isLoading: isLeaving }] = useDismissChecklistMutation();
  const optOutDialog = useModal();
  useChecklistLoadEvent(query.isLoading, checklist);

  const leave = async () => {
    if (!checklist) return;
    const { error } = await dismiss({ user_id: userId, checklist_id: checklist.checklist_id });
    optOutDialog.close();
    if (!error) goBack();
  };
  return {
    checklist,
    isLoading: !checklist && query.isFetching,
    hasFailed: !checklist && query.isError,
    retry: query.refetch,
    optOutDialog,
    isLeaving,
    leave,
  };
}
