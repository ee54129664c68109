import { type PollingOptions, usePollingRun } from './usePollingRun';
import { usePollingTracking } from './usePollingTracking';

/**
 * Polls a query while `poll` is set. An error or the limit ends it until `poll` changes, unless
 * errors are to be lived with.
 */
export function usePolling<Data, Argument>(
  options: PollingOptions<Data, Argument> & { poll: boolean | number },
) {
  const { skip, ...result } = usePollingRun({
    ...options,
    onFailure: () => stopTimer('ERROR'),
    onLimit: () => stopTimer('MAX_LIMIT'),
  });
  const { endpointName, iteration } = result;
  const { stopTimer } = usePollingTracking({ skip, endpoint: endpointName, iteration });
  return result;
}
