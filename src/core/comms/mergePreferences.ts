import type { SubscriptionPreferencesReply } from './endpoints';

/** Writes into the held preferences what an update changes of them; it adds nothing they lack. */
export function mergePreferences(
  held: SubscriptionPreferencesReply,
  update: SubscriptionPreferencesReply,
) {
  for (const { channel, subscription_group_details } of update.subscription_details) {
    const groups = held.subscription_details.find(
      (detail) => detail.channel === channel,
    )?.subscription_group_details;
    for (const { group_name, subscription_status } of subscription_group_details) {
      const group = groups?.find((one) => one.group_name === group_name);
      if (group) group.subscription_status = subscription_status;
    }
  }
}
