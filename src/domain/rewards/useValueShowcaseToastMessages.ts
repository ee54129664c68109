import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { sumDollars } from '@/core/format/currency';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetTransactionsLifetimeValuesQuery } from '@/domain/banking/bankingApi';
import { selectFeatureUserCanViewValueShowcase } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { LifetimeValues } from '@/domain/transactions/endpoints';
import {
  getGroupedCategories,
  getToastMessage,
  isToastMessageValid,
  mapCategoriesValues,
  VALID_CATEGORIES,
} from './toastRules';

type TotalledLifetimeValues = LifetimeValues & { total: number };

type LifetimeToastValues = { hash?: string; values: TotalledLifetimeValues };

/** One message for each kind of reward that grew since the customer last heard of it. */
export function useValueShowcaseToastMessages() {
  const key = `${useAppSelector(selectUserId)}:LIFETIME_REWARDS_TOASTS_VALUES`;
  const told = useGetAndParseFromAsyncStorage<LifetimeToastValues>(key);
  const { latestValues, storedValues, ...values } = useValueShowcaseValuesQueries();
  const isLoading = told.isLoading || values.isLoading;

  const differences = mapCategoriesValues({
    categories: isLoading ? [] : (latestValues?.categories ?? []),
    // What the showcase has shown is no news, even before the first toast.
    storedCategories: (told.data?.values ?? storedValues)?.categories ?? [],
  });
  const messages = getGroupedCategories({ categories: differences })
    .map(getToastMessage)
    .filter(isToastMessageValid);

  const storeNewValues = () => {
    if (!latestValues) return;
    const hash = hashSHA256HexEncodingSynchronous(JSON.stringify(latestValues));
    void setItemInAsyncStorage(key, JSON.stringify({ hash, values: latestValues }));
  };
  return { isLoading, messages, showDifferences: messages.length > 0, storeNewValues };
}

/** What the account has earned altogether, and whether that changed since the customer last saw it. */
export function useValueShowcaseTotalBalance() {
  const { isLoading, latestValues, storedValues } = useValueShowcaseValuesQueries();
  const { storeNewValues } = useValueShowcaseToastMessages();
  const userId = useAppSelector(selectUserId);
  return {
    isLoading,
    hasTotalDifference:
      latestValues !== undefined && latestValues.total !== (storedValues?.total ?? 0),
    previousTotal: storedValues?.total,
    currentTotal: latestValues?.total,
    categories: latestValues?.categories ?? [],
    percentile: latestValues?.percentile,
    /** The customer has seen it, so that no toast tells it as news either. */
    storeLatestValues: () => {
      if (!latestValues) return;
      void setItemInAsyncStorage(showcaseKey(userId), JSON.stringify(latestValues));
      storeNewValues();
    },
  };
}

const showcaseKey = (userId: string) => `${userId}:LIFETIME_REWARDS_VALUES`;

/** What the account has earned its customer, beside what they last saw of it in the showcase. */
function useValueShowcaseValuesQueries() {
  const userId = useAppSelector(selectUserId);
  const skip = !useUserCanViewValueShowcase();
  const { currentData, isLoading } = useGetTransactionsLifetimeValuesQuery({ userId }, { skip });
  const stored = useGetAndParseFromAsyncStorage<TotalledLifetimeValues>(showcaseKey(userId));
  return {
    isLoading: isLoading || stored.isLoading,
    latestValues: currentData && withTotal(currentData),
    storedValues: stored.data,
  };
}

function withTotal(values: LifetimeValues): TotalledLifetimeValues {
  const counted = values.categories.filter(({ category }) => VALID_CATEGORIES.includes(category));
  return { ...values, total: sumDollars(counted.map(({ rewardsTotal }) => rewardsTotal)) };
}

export const useUserCanViewValueShowcase = (): boolean =>
  useAppSelector(
    (state) => selectFeatureUserCanViewValueShowcase(state) && selectIsBankingActiveUser(state),
  );
