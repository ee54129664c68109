import * as Notifications from 'expo-notifications';
import type { LocalNotifications } from './LocalNotifications';

const CHANNEL_ID = 'default';

export const systemNotifications: LocalNotifications = {
  async schedule({ id, time, ...content }) {
    await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
      name: 'Local Rewards Channel',
      importance: Notifications.AndroidImportance.DEFAULT,
    });
    return Notifications.scheduleNotificationAsync({
      identifier: id,
      content,
      trigger:
        time === undefined
          ? { channelId: CHANNEL_ID }
          : {
              type: Notifications.SchedulableTriggerInputTypes.DATE,
              date: time,
              channelId: CHANNEL_ID,
            },
    });
  },

  getPending: async () =>
    (await Notifications.getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier),

  cancel: (id) => Notifications.cancelScheduledNotificationAsync(id),

  onPress(listener) {
    // Without it the system drops what falls due while the app is open.
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    const tell = (response: Notifications.NotificationResponse | null) => {
      if (response?.actionIdentifier !== Notifications.DEFAULT_ACTION_IDENTIFIER) return;
      Notifications.clearLastNotificationResponse();
      listener(response.notification.request.content.data);
    };
    // The press that started the app came before anybody listened.
    tell(Notifications.getLastNotificationResponse());
    const subscription = Notifications.addNotificationResponseReceivedListener(tell);
    return () => subscription.remove();
  },
};
