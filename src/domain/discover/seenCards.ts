import { useEffect, useEffectEvent } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { changeStoredRecord } from '@/core/storage/changeStoredRecord';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectFeatureUserCanViewVantuUpsNotification } from '@/domain/bankingUser/bankingFeatureSelectors';

const KEYS = {
  nbaTiles: 'SEEN_NBA_TILES',
  promoTiles: 'SEEN_PROMOTION_TILES',
  rewards: 'SEEN_REWARDS_TILES',
  showcase: 'SEEN_SHOWCASE_TILES',
};

export type CarouselName = keyof typeof KEYS;

/** When the customer first saw each card, in milliseconds, by its id. */
export type SeenCards = Record<string, number>;

export const seenCardsKey = (userId: string, carouselName: CarouselName) =>
  `${userId}:${KEYS[carouselName]}`;

/** Adds cards to those that were seen. Who was there first keeps their time. */
export const markCardsSeen = (key: string, ids: string[]): Promise<void> =>
  changeStoredRecord<SeenCards>(key, (seen) => {
    const now = Date.now();
    return { ...Object.fromEntries(ids.map((id) => [id, now])), ...seen };
  });

/** Gives what marks cards of a carousel as seen. */
export function useMarkCarouselItemsSeen({ carouselName }: { carouselName: CarouselName }) {
  const key = seenCardsKey(useAppSelector(selectUserId), carouselName);
  return (ids: string[]) => void markCardsSeen(key, ids);
}

type Options = {
  carouselName: CarouselName;
  /** Of the cards that the carousel offers. */
  ids: string[];
  /** While the cards aren't known, or there is no carousel. */
  skip?: boolean;
  /** The cards are in front of the customer, and count as seen once the app goes to the background. */
  automaticMarkSeenOnAppBackground?: boolean;
  /** The first cards that a customer ever gets are no news. */
  areFirstCardsOld?: boolean;
};

/** Whether a carousel offers a card that the customer hasn't seen, for the tab's badge. */
export function useNewCards(options: Options) {
  const { carouselName, ids, skip = false, areFirstCardsOld = false } = options;
  const key = seenCardsKey(useAppSelector(selectUserId), carouselName);
  const mayNotify = useAppSelector(selectFeatureUserCanViewVantuUpsNotification);
  const { data: seen, isLoading } = useGetAndParseFromAsyncStorage<SeenCards>(key, { skip });
  const markCarouselTilesSeen = useMarkCarouselItemsSeen({ carouselName });

  const isKnown = !skip && !isLoading;
  const isFirstVisit = isKnown && areFirstCardsOld && !seen;
  const markFirst = useEffectEvent(() => markCarouselTilesSeen(ids));
  useEffect(() => {
    if (isFirstVisit) markFirst();
  }, [isFirstVisit]);

  useAppStateChange({
    onBackground: () => {
      if (options.automaticMarkSeenOnAppBackground && !skip) markCarouselTilesSeen(ids);
    },
  });
  const hasNew = isKnown && !isFirstVisit && ids.some((id) => !Object.hasOwn(seen ?? {}, id));
  return { isNewContent: hasNew && mayNotify, markCarouselTilesSeen };
}
