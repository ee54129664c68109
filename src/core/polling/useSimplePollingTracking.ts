import { type PollingStopReason, startPollingTimer, stopPollingTimer } from './pollingTimer';

/** Gives the caller of a poll what times it. */
export const useSimplePollingTracking = ({
  queryName,
  iteration,
}: {
  queryName: string;
  iteration: number;
}) => ({
  startTimer: () => startPollingTimer(queryName),
  stopTimer: (reason: PollingStopReason) => stopPollingTimer(queryName, { iteration, reason }),
});
