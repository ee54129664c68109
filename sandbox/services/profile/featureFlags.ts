import type {
  ProfileFeatureFlagsLimitedReply,
  ProfileFeatureFlagsReply,
} from '@/core/profile/endpoints';
import type { ProfileFeatureFlags } from '@/core/profile/types';
import { PROFILE_PATHS } from '../../../src/core/profile/endpoints.ts';
import { get, type Route } from '../../framework/route.ts';

const flags: ProfileFeatureFlags = {
  can_use_comms_push_subscription: true,
  show_banking_cross_sell: true,
  can_view_discover_tab_as_tamlo_only: true,
  tamlo_user_can_refer_friend: true,
  discover_social_proof_enabled: true,
  is_profile_restricted: false,
};

export const featureFlagRoutes: Route[] = [
  get<ProfileFeatureFlagsReply>(PROFILE_PATHS.FEATURE_FLAGS, () => flags),
  get<ProfileFeatureFlagsLimitedReply>(PROFILE_PATHS.FEATURE_FLAGS_LIMITED, () => ({
    show_banking_cross_sell: flags.show_banking_cross_sell,
    is_profile_restricted: flags.is_profile_restricted,
  })),
];
