import { hashSHA256HexEncodingSynchronous } from '@/core/encryption/hashSHA256';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  getGroupedCategories,
  getToastMessage,
  isToastMessageValid,
  mapCategoriesValues,
} from './toastRules';
import {
  type TotalledLifetimeValues,
  useValueShowcaseValuesQueries,
} from './useValueShowcaseValuesQueries';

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
