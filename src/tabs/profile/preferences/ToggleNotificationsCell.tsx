import { useUpdateBrazeSubscriptionGroupMutation } from '@/core/comms/commsCommandsApi';
import { selectIsUserSubscribedToBrazeGroup } from '@/core/comms/subscriptionSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { OffersSwitchCell } from './OffersSwitchCell';

/** For customers whose choice is a group of the marketing service. */
export function ToggleNotificationsCell() {
  const userId = useAppSelector(selectUserId);
  const groupId = config.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID;
  const isSubscribed = useAppSelector(selectIsUserSubscribedToBrazeGroup(groupId, userId));
  const [update] = useUpdateBrazeSubscriptionGroupMutation();
  const save = (isOn: boolean) =>
    update({
      user_id: userId,
      subscription_group_id: groupId,
      subscription_state: isOn ? 'subscribed' : 'unsubscribed',
    }).unwrap();
  return <OffersSwitchCell isSubscribed={isSubscribed} save={save} />;
}
