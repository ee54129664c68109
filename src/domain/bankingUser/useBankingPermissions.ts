import { together } from '@/core/api/reading';
import { useBankingFeaturesQuery } from './useBankingFeaturesQuery';
import { useBankingUserQuery } from './useBankingUserQuery';

/**
 * Whether it is known what the customer may do with the checking account. Until then the selectors
 * say no to everything, which must not be told as a refusal.
 */
export function useBankingPermissions() {
  const queries = [useBankingUserQuery(), useBankingFeaturesQuery()];
  // Without an account there is nothing to ask, and so nothing to wait for.
  const asked = queries.filter(({ isUninitialized }) => !isUninitialized);
  const reading = together(...asked);
  const isKnown = reading.currentData !== undefined;
  return {
    ...reading,
    isKnown,
    hasFailed: !isKnown && !reading.isFetching,
    retry: () => Promise.all(asked.filter(({ data }) => !data).map(({ refetch }) => refetch())),
  };
}
