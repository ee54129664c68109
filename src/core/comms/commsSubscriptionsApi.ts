import {
  ASKED_ONCE,
  AUTHENTICATION_USER_CACHE_TAG,
  COMMS_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserCanUseCommsPushSubscription } from '@/core/profile/profileFeatureSelectors';
import { config } from '@/core/settings/config';
import type { RootState } from '@/core/store/rootReducer';
import { sharedSelector } from '@/core/store/selectors';
import {
  COMMS_PATHS,
  type CommunicationRequest,
  type CommunicationStatusReply,
  type SubscriptionDetail,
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
      providesTags: [AUTHENTICATION_USER_CACHE_TAG],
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
      providesTags: [AUTHENTICATION_USER_CACHE_TAG],
    }),
    /** How far the message is with which a phone agent asks whether it is the customer who calls. */
    getIVRCommStatus: build.query<CommunicationStatusReply, CommunicationRequest>({
      query: (params) => ({ url: `/${COMMS_BASE_URL}${COMMS_PATHS.COMMUNICATION_STATUS}`, params }),
      keepUnusedDataFor: 0,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetCommsSubscriptionPreferencesQuery,
  useGetBrazeSubscriptionGroupStatusQuery,
  useGetIVRCommStatusQuery,
} = commsSubscriptionsApi;

const { endpoints } = commsSubscriptionsApi;

const selectChannel = sharedSelector((userId: string, channel: SubscriptionDetail['channel']) => {
  const select = endpoints.getCommsSubscriptionPreferences.select({ userId });
  return (state: RootState) =>
    select(state).data?.subscription_details.find((detail) => detail.channel === channel);
});

/** These are false while nothing is known of the customer's choice. */
export const selectIsUserSubscribedToChannel =
  (userId: string, channel: SubscriptionDetail['channel']) =>
  (state: RootState): boolean =>
    selectChannel(userId, channel)(state)?.subscription_status === 'SUBSCRIBED';

export const selectIsUserSubscribedToGroup =
  (userId: string, channel: SubscriptionDetail['channel'], groupName: string) =>
  (state: RootState): boolean =>
    selectChannel(
      userId,
      channel,
    )(state)?.subscription_group_details.find((group) => group.group_name === groupName)
      ?.subscription_status === 'SUBSCRIBED';

export const selectIsUserSubscribedToBrazeGroup = sharedSelector(
  (subscriptionGroupId: string, userId: string) => {
    const select = endpoints.getBrazeSubscriptionGroupStatus.select({
      userId,
      subscriptionGroupId,
    });
    return (state: RootState): boolean => {
      const reply = select(state).data;
      return reply?.message === 'success' && reply.status[userId] === 'Subscribed';
    };
  },
);

/** Whether the signed-in customer wants to hear of offers, wherever that is kept. */
export const selectUserMarketingNotificationPermissions =
  (userId: string) =>
  (state: RootState): boolean =>
    userId !== '' &&
    (selectUserCanUseCommsPushSubscription(state)
      ? selectIsUserSubscribedToGroup(userId, 'PUSH', 'PUSH_OFFER_UPDATES')(state)
      : selectIsUserSubscribedToBrazeGroup(
          config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID,
          userId,
        )(state));
