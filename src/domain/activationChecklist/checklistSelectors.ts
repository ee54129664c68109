import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getBankingActivationChecklistSelect } from './bankingChecklistApi';

export const selectFirstActivationChecklist = (state: RootState) =>
  getBankingActivationChecklistSelect(state, { userId: selectUserId(state) })?.[0];

export function selectVisibleActivationChecklist(state: RootState) {
  const checklist = selectFirstActivationChecklist(state);
  return checklist?.visible ? checklist : undefined;
}
