import type { RootState } from '@/core/store/rootReducer';
import { sharedSelector } from '@/core/store/sharedSelector';
import { commsSubscriptionsApi } from './commsSubscriptionsApi';
import type { SubscriptionDetail } from './endpoints';

const { endpoints } = commsSubscriptionsApi;

/** These are false while nothing is known of the customer's choice. */
export const selectIsUserSubscribedToGroup = sharedSelector(
  (userId: string, channel: SubscriptionDetail['channel'], groupName: string) => {
    const select = endpoints.getCommsSubscriptionPreferences.select({ userId });
    return (state: RootState): boolean =>
      select(state)
        .data?.subscription_details.find((detail) => detail.channel === channel)
        ?.subscription_group_details.find((group) => group.group_name === groupName)
        ?.subscription_status === 'SUBSCRIBED';
  },
);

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
