import type { AppStateStatus } from 'react-native';

type LastState = string | null | undefined;

/** iOS passes through "inactive" on its way, so what the app came from doesn't matter. */
export const isForegrounded = (last: LastState, next: AppStateStatus) =>
  last !== 'active' && next === 'active';

/** "inactive" alone isn't the background: the customer may only have pulled down the notifications. */
export const isBackgrounded = (last: LastState, next: AppStateStatus) =>
  last !== 'background' && next === 'background';
