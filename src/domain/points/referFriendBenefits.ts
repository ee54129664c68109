import {
  getSharedConstantsSelect,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { selectTamloUserCanReferFriend } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { ReferFriendBenefits } from './sharedConstants';

/** What an invitation to the wallet brings, and the link to send. */
export const selectTamloReferFriendBenefits = (state: RootState): ReferFriendBenefits | undefined =>
  getSharedConstantsSelect(state).data?.wallet?.tamlo_refer_a_friend_benefits;

/** Whether customers can invite friends to the wallet, which takes a link to send; absent until it is known. */
export function useCanInviteToWallet(): boolean | undefined {
  const userId = useAppSelector(selectUserId);
  const flags = useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  const constants = useGetConstantsQuery();
  const canRefer = useAppSelector(selectTamloUserCanReferFriend);
  const hasLink = useAppSelector(selectTamloReferFriendBenefits)?.referral_link !== undefined;
  if (flags.isLoading || constants.isLoading) return undefined;
  return canRefer === true && hasLink;
}
