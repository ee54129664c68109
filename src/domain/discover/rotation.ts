import { useEffect, useState } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { getLaunchArgument } from '@/core/settings/environment';
import { changeStoredRecord } from '@/core/storage/changeStoredRecord';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { DAY_IN_MS } from '@/core/time/timeConstants';

type Rotation = {
  /** Milliseconds since the epoch. */
  lastRotatedAt?: number;
  rotatedCount?: number;
};

/** Moves on by one, at most once in 24 hours. It counts days on which the customer came. */
const rotateDaily = (key: string): Promise<void> =>
  changeStoredRecord<Rotation>(key, ({ lastRotatedAt = 0, rotatedCount = -1 } = {}) => {
    const now = Date.now();
    if (lastRotatedAt > now - DAY_IN_MS) return undefined;
    return { lastRotatedAt: now, rotatedCount: rotatedCount + 1 };
  });

/** Shows all cards, for builds that are tested. */
const ALL = 99;

/** So many of the items, led by another one each day; none before it is known which. */
export function useRotatedCarouselItems<Item>(carouselItems: Item[], requestedLength: number) {
  const key = `${useAppSelector(selectUserId)}:NBA_TILES_ROTATION`;
  const { data, isLoading } = useGetAndParseFromAsyncStorage<Rotation>(key);
  const [rotatedKey, setRotatedKey] = useState<string>();
  useEffect(() => {
    void rotateDaily(key).then(() => setRotatedKey(key));
  }, [key]);
  useAppStateChange({ onForeground: () => void rotateDaily(key) });

  const isWaiting = isLoading || rotatedKey !== key;
  const length = getLaunchArgument('e2eDisplayAllNBATiles') ? ALL : requestedLength;
  return {
    isLoading: isWaiting,
    rotatedItems: isWaiting
      ? []
      : rotateCarouselItems({
          carouselItems,
          rotationCount: data?.rotatedCount ?? 0,
          requestedLength: length,
        }),
  };
}

/** A window that begins one place further on with each rotation, and last the item just before it. */
export function rotateCarouselItems<Item>(options: {
  carouselItems: Item[];
  rotationCount: number;
  requestedLength: number;
}): Item[] {
  const { carouselItems: items, rotationCount, requestedLength } = options;
  const start = items.length && rotationCount % items.length;
  const window = [...items.slice(start), ...items.slice(0, start)];
  const length = Math.min(items.length, requestedLength);
  return length > 0 ? [...window.slice(0, length - 1), ...window.slice(-1)] : [];
}
