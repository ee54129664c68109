import type { LocalNotifications, NotificationData } from './LocalNotifications';

/** A timer set for longer fires at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

const pending = new Map<string, ReturnType<typeof setTimeout>>();
const listeners = new Set<(data: NotificationData) => void>();

/** A browser keeps no schedule: what is pending goes with the page. */
export const systemNotifications: LocalNotifications = {
  async schedule({ id, title, body, data, time = Date.now() }) {
    clearTimeout(pending.get(id));
    const wait = () => {
      const msLeft = time - Date.now();
      const isLong = msLeft > LONGEST_TIMER_MS;
      pending.set(id, setTimeout(isLong ? wait : show, isLong ? LONGEST_TIMER_MS : msLeft));
    };
    const show = () => {
      pending.delete(id);
      const notification = new Notification(title, { body, tag: id });
      notification.onclick = () => {
        window.focus();
        notification.close();
        for (const listener of listeners) listener(data);
      };
    };
    wait();
    return id;
  },

  getPending: async () => [...pending.keys()],

  async cancel(id) {
    clearTimeout(pending.get(id));
    pending.delete(id);
  },

  onPress(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
