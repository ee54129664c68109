import type { LocalNotifications, NotificationData } from './LocalNotifications';

const pending = new Set<string>();
const listeners = new Set<(data: NotificationData) => void>();

/** A browser keeps no schedule: what is pending goes with the page. */
export const systemNotifications: LocalNotifications = {
  async schedule({ id, title, body, data, time }) {
    pending.add(id);
    setTimeout(() => {
      pending.delete(id);
      const notification = new Notification(title, { body, tag: id });
      notification.onclick = () => {
        window.focus();
        notification.close();
        for (const listener of listeners) listener(data);
      };
    }, time - Date.now());
    return id;
  },

  countPending: async () => pending.size,

  onPress(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
