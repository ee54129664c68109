import { vantuStore } from '@/core/store/vantuStore';
import { commsSubscriptionsApi } from './commsSubscriptionsApi';
import { logger, messagingClient } from './messagingClient';

/** Puts the customer into a group that gets push messages. */
export async function subscribeToGroup(userId: string, groupId: string) {
  logger.debug(`Adding to Braze subscription group ${groupId}`);
  await messagingClient.joinGroup(groupId);
  holdStatus(userId, groupId, 'Subscribed');
}

export async function unsubscribeFromGroup(userId: string, groupId: string) {
  logger.debug(`Removing from Braze subscription group ${groupId}`);
  await messagingClient.leaveGroup(groupId);
  holdStatus(userId, groupId, 'Unsubscribed');
}

/** The back end hears of it later, so what it said last is changed here. */
function holdStatus(
  userId: string,
  subscriptionGroupId: string,
  groupStatus: 'Subscribed' | 'Unsubscribed',
) {
  vantuStore.store.dispatch(
    commsSubscriptionsApi.util.updateQueryData(
      'getBrazeSubscriptionGroupStatus',
      { userId, subscriptionGroupId },
      ({ status }) => {
        status[userId] = groupStatus;
      },
    ),
  );
}
