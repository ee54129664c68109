import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetTransactionsLifetimeValuesQuery } from '@/domain/banking/bankingApi';
import type { LifetimeValues } from '@/domain/transactions/endpoints';
import { VALID_CATEGORIES } from './toastRules';
import { useUserCanViewValueShowcase } from './useUserCanViewValueShowcase';

export type TotalledLifetimeValues = LifetimeValues & { total: number };

function withTotal(values: LifetimeValues): TotalledLifetimeValues {
  const cents = values.categories
    .filter(({ category }) => VALID_CATEGORIES.includes(category))
    .reduce((sum, { rewardsTotal }) => sum + Math.round(rewardsTotal * 100), 0);
  return { ...values, total: cents / 100 };
}

/** What the account has earned its customer, beside what they last saw of it in the showcase. */
export function useValueShowcaseValuesQueries() {
  const userId = useAppSelector(selectUserId);
  const skip = !useUserCanViewValueShowcase();
  const { currentData, isLoading } = useGetTransactionsLifetimeValuesQuery({ userId }, { skip });
  const stored = useGetAndParseFromAsyncStorage<TotalledLifetimeValues>(
    `${userId}:LIFETIME_REWARDS_VALUES`,
  );
  return {
    isLoading: isLoading || stored.isLoading,
    latestValues: currentData && withTotal(currentData),
    storedValues: stored.data,
  };
}
