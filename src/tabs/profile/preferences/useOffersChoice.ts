import { skipToken } from '@reduxjs/toolkit/query/react';
import {
  useGetBrazeSubscriptionGroupStatusQuery,
  useGetCommsSubscriptionPreferencesQuery,
} from '@/core/comms/commsSubscriptionsApi';
import { selectUserCanUseCommsPushSubscription } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** The choice may have been changed elsewhere. */
const afresh = { refetchOnMountOrArgChange: true };

/** Finds out who keeps the customer's choice, and asks only them what it is. */
export function useOffersChoice() {
  const userId = useAppSelector(selectUserId);
  const isKeptByComms = useAppSelector(selectUserCanUseCommsPushSubscription);
  const keeper = useGetProfileFeatureFlagsQuery({ userId }, afresh);
  const isKeeperKnown = keeper.isSuccess && !keeper.isFetching;

  const preferences = useGetCommsSubscriptionPreferencesQuery(
    isKeeperKnown && isKeptByComms ? { userId } : skipToken,
    afresh,
  );
  const group = useGetBrazeSubscriptionGroupStatusQuery(
    isKeeperKnown && !isKeptByComms
      ? { userId, subscriptionGroupId: config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID }
      : skipToken,
    afresh,
  );

  const queries = [keeper, preferences, group];
  return {
    isKeptByComms,
    isLoading: queries.some(({ isFetching }) => isFetching),
    hasFailed: queries.some(({ isError }) => isError),
    retry: () => queries.find(({ isError }) => isError)?.refetch(),
  };
}
