import type { ProfileUserLimitedReply, ProfileUserReply } from '@/core/profile/endpoints';
import { PROFILE_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { PROFILE_PATHS } from '../../../src/core/profile/endpoints.ts';
import { get } from '../../framework/route.ts';
import { commandRoute, type Service } from '../../framework/service.ts';
import { enrollmentRoutes } from './enrollments.ts';
import { featureFlagRoutes } from './featureFlags.ts';
import { profileUpdateRoutes } from './profileUpdates.ts';
import { verifyAddress } from './verifyAddress.ts';

export const profile: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${PROFILE_BASE_URL}`,
  routes: [
    get<ProfileUserReply>(PROFILE_PATHS.USER, ({ customer }) => customer.profile),
    get<ProfileUserReply>(PROFILE_PATHS.USER_ONBOARDING, ({ customer }) => customer.profile),
    get<ProfileUserLimitedReply>(PROFILE_PATHS.USER_LIMITED, ({ customer }) => ({
      preferred_name: customer.profile.preferred_name,
      full_legal_name: `${customer.profile.first_name} ${customer.profile.last_name}`.trim(),
      first_enrollment_date: customer.firstEnrollmentDate,
    })),
    ...featureFlagRoutes,
    ...enrollmentRoutes,
    ...profileUpdateRoutes,
    commandRoute([verifyAddress]),
  ],
};
