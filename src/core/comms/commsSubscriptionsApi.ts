import { COMMS_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import {
  COMMS_PATHS,
  type SubscriptionGroupStatusReply,
  type SubscriptionPreferencesReply,
} from './endpoints';

const preferencesPath = (userId: string) =>
  COMMS_PATHS.SUBSCRIPTION_PREFERENCES.replace(':userId', encodeURIComponent(userId));

const quietly = { showErrorModal: false };

/** Which marketing messages the customer wants; one of the two places holds it for each customer. */
export const commsSubscriptionsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCommsSubscriptionPreferences: build.query<SubscriptionPreferencesReply, { userId: string }>({
      query: ({ userId }) => `/${COMMS_BASE_URL}${preferencesPath(userId)}`,
      extraOptions: quietly,
    }),
    getBrazeSubscriptionGroupStatus: build.query<
      SubscriptionGroupStatusReply,
      { userId: string; subscriptionGroupId: string }
    >({
      query: ({ userId, subscriptionGroupId }) => ({
        url: `/${COMMS_BASE_URL}${COMMS_PATHS.SUBSCRIPTION_GROUP_STATUS}`,
        params: { external_id: userId, subscription_group_id: subscriptionGroupId },
      }),
      extraOptions: quietly,
    }),
  }),
});

export const { useGetCommsSubscriptionPreferencesQuery, useGetBrazeSubscriptionGroupStatusQuery } =
  commsSubscriptionsApi;
