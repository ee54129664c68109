import { useBankingFeaturesQuery } from './useBankingFeaturesQuery';
import { useBankingUserQuery } from './useBankingUserQuery';

/**
 * Whether it is known what the customer may do with the checking account. Until then the selectors
 * say no to everything, which must not be told as a refusal.
 */
export function useBankingPermissions() {
  const queries = [useBankingUserQuery(), useBankingFeaturesQuery()];
  const missing = queries.filter(({ data, isUninitialized }) => !data && !isUninitialized);
  return {
    isKnown: missing.length === 0,
    hasFailed: missing.some(({ isError }) => isError),
    retry: () => Promise.all(missing.map(({ refetch }) => refetch())),
  };
}
