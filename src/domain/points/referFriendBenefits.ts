import { getSharedConstantsSelect } from '@/core/api/sharedConstants/sharedConstantsApi';
import type { RootState } from '@/core/store/rootReducer';
import type { ReferFriendBenefits } from './sharedConstants';

/** What an invitation to the wallet brings, and the link to send. */
export const selectTamloReferFriendBenefits = (state: RootState): ReferFriendBenefits | undefined =>
  getSharedConstantsSelect(state).data?.wallet?.tamlo_refer_a_friend_benefits;
