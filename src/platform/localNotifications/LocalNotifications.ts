export type NotificationData = Record<string, unknown>;

type LocalNotification = {
  id: string;
  title: string;
  body: string;
  /** Comes back with a press. */
  data: NotificationData;
  /** Milliseconds since the epoch; without it the notification shows now. */
  time?: number;
};

/** The notifications that the app raises on the device by itself. */
export type LocalNotifications = {
  /** Gives the id under which the system knows it. */
  schedule: (notification: LocalNotification) => Promise<string>;
  /** The ids of those that haven't shown yet. */
  getPending: () => Promise<string[]>;
  /** Does nothing for one that isn't pending. */
  cancel: (id: string) => Promise<void>;
  /** Gives the way to stop listening. */
  onPress: (listener: (data?: NotificationData) => void) => () => void;
};
