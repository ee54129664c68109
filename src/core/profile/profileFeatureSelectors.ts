import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { profileQueries } from './profileQueries';
import type { ProfileFeatureFlags } from './types';

/** What the back end allows the signed-in customer; each gives nothing while it isn't known. */
const makeSelectSwitch = (name: keyof ProfileFeatureFlags) => (state: RootState) =>
  profileQueries.endpoints.getProfileFeatureFlags.select({ userId: selectUserId(state) })(state)
    .data?.[name];

export const selectUserCanUseCommsPushSubscription = makeSelectSwitch(
  'can_use_comms_push_subscription',
);
export const selectShowBankingCrossSell = makeSelectSwitch('show_banking_cross_sell');
export const selectUserCanViewDiscoverTabAsTamloOnly = makeSelectSwitch(
  'can_view_discover_tab_as_tamlo_only',
);
export const selectTamloUserCanReferFriend = makeSelectSwitch('tamlo_user_can_refer_friend');
export const selectDiscoverSocialProofEnabled = makeSelectSwitch('discover_social_proof_enabled');
export const selectIsUserProfileRestricted = makeSelectSwitch('is_profile_restricted');
