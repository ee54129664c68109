import { startTimeTracking, stopTimeTracking } from '@/core/timeTracking/timeTrackers';

export type PollingStopReason = 'MANUAL' | 'UNMOUNT' | 'FINISHED' | 'ERROR' | 'MAX_LIMIT';

const keyOf = (queryName: string) => `Polling - ${queryName}`;

/** Times how long a wait for the back end takes, over all its requests. */
export const startPollingTimer = (queryName: string) =>
  startTimeTracking({ key: keyOf(queryName), stopManually: true });

export const stopPollingTimer = (
  queryName: string,
  context: { iteration: number; reason: PollingStopReason },
) => stopTimeTracking({ key: keyOf(queryName), context });
