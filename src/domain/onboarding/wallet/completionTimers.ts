import { startTimeTracking, stopTimeTracking } from '@/core/monitoring/timeTrackers';

/** How long a shopper waits after applying, up to each of the steps that follow. */
const TIMERS = {
  passcode: 'EcommWalletCompletionPasscode',
  addCardLoad: 'EcommWalletCompletionAddCardLoad',
  homeScreen: 'EcommWalletCompletionHomeScreen',
  addCardComplete: 'EcommWalletCompletionAddCardComplete',
} as const;

export function startCompletionTimers() {
  for (const key of Object.values(TIMERS)) startTimeTracking({ key, stopManually: true });
}

export const stopCompletionTimer = (step: keyof typeof TIMERS) =>
  stopTimeTracking({ key: TIMERS[step] });

/** For whoever was declined, and comes to none of them. */
export function stopCompletionTimers() {
  for (const key of Object.values(TIMERS)) stopTimeTracking({ key });
}
