import { useUpdateCommsSubscriptionPreferencesMutation } from '@/core/comms/commsCommandsApi';
import { selectIsUserSubscribedToGroup } from '@/core/comms/subscriptionSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { OffersSwitchCell } from './OffersSwitchCell';

const CHANNEL = 'PUSH';
const GROUP = 'PUSH_OFFER_UPDATES';

/** For customers whose choice the communications service keeps. */
export function ToggleNotificationsCellV2() {
  const userId = useAppSelector(selectUserId);
  const isSubscribed = useAppSelector(selectIsUserSubscribedToGroup(userId, CHANNEL, GROUP));
  const [update] = useUpdateCommsSubscriptionPreferencesMutation();
  const save = (isOn: boolean) => {
    const subscription_status = isOn ? 'SUBSCRIBED' : 'UNSUBSCRIBED';
    return update({
      user_id: userId,
      type: 'UPDATE_SUBSCRIPTION_GROUP',
      subscription_details: [
        {
          channel: CHANNEL,
          subscription_group_details: [{ group_name: GROUP, subscription_status }],
        },
      ],
    }).unwrap();
  };
  return <OffersSwitchCell isSubscribed={isSubscribed} save={save} />;
}
