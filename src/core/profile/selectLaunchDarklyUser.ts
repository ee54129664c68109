import { createSelector } from '@reduxjs/toolkit';
import { selectUserIdOrNull } from '@/core/store/slices/userSlice';
import { getProfileUserSelect } from './profileCopies';

/** Whom the feature flags are asked for; nobody before sign-in. */
export const selectLaunchDarklyUser = createSelector(
  [selectUserIdOrNull, getProfileUserSelect],
  (userId, profile) =>
    userId
      ? {
          userId,
          firstName: profile?.first_name,
          lastName: profile?.last_name,
          email: profile?.email,
        }
      : undefined,
);
