import { usePointsSummary } from './usePointsSummary';

/** An outage lasts until there is a balance, so that its notice doesn't blink with each new try. */
export function useGetPointsFeatureAvailability() {
  const { currentData, error, refetch } = usePointsSummary();
  return { isPointsOutage: error !== undefined && currentData === undefined, refetch };
}
