import { skipToken } from '@reduxjs/toolkit/query/react';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { selectIsUserProfileRestricted } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectBankingFeatureUserIsRestricted } from './bankingFeatureSelectors';
import { useGetUserUserIdFeaturesQuery } from './bankingUsersApi';

/** Whether the customer, or their checking account, may do less than others; not before it is known. */
export function useIsRestrictedUser({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isBankingMarked = useAppSelector(selectBankingFeatureUserIsRestricted);
  const isProfileMarked = useAppSelector(selectIsUserProfileRestricted);
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: skip || !isBankingActive });
  const profile = useGetProfileFeatureFlagsQuery(userId ? { userId } : skipToken);

  const isProfileRestricted = isKnown(profile) && isProfileMarked === true;
  const isBankingRestricted = isKnown(features) && isBankingActive && isBankingMarked;
  return {
    isLoading: features.isLoading || profile.isLoading,
    isRestrictedUser: isProfileRestricted || isBankingRestricted,
    isProfileRestricted,
  };
}

const isKnown = ({ data, isLoading }: { data?: unknown; isLoading: boolean }) =>
  data !== undefined && !isLoading;
