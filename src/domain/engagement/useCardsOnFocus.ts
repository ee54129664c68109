import { useFocusEffect } from '@react-navigation/native';
import type { PayloadAction } from '@reduxjs/toolkit';
import { useCallback, useState } from 'react';
import { logger } from '@/core/comms/messagingClient';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { setBulletins, setSocialProofTiles } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { mapContentCardsToBulletins, tryMapToSocialProofTile } from './cardMappings';
import { getContentCards } from './contentCards';

type CardsFetch = (dispatch: AppDispatch, getState: () => RootState) => Promise<void>;

/** Puts what a kind of cards says into the store. On a failure, what was there stays. */
const fetchCards =
  <Item>(
    name: string,
    map: (cards: ContentCard[]) => Item[],
    store: (items: Item[]) => PayloadAction<Item[]>,
  ): CardsFetch =>
  async (dispatch, getState) => {
    const userId = selectUserId(getState());
    const read = async (options?: { skipRefresh: boolean }) => {
      const items = map(await getContentCards(options));
      // The customer may have left meanwhile, and another one come.
      if (selectUserId(getState()) === userId) dispatch(store(items));
      return items.length;
    };
    logger.debug(`Fetching ${name}s from Braze`);
    try {
      // What the device holds shows at once, before the screen has settled.
      await read({ skipRefresh: true });
      logger.debug(`Fetched ${await read()} ${name}(s) from Braze`);
    } catch (error) {
      logger.debug(`Error fetching ${name}s from Braze`, { error });
    }
  };

export const getBrazeContentCards = fetchCards(
  'content card',
  mapContentCardsToBulletins,
  setBulletins,
);

export const getBrazeSocialProofTiles = fetchCards(
  'social proof content card',
  (cards) => cards.flatMap((card) => tryMapToSocialProofTile(card) ?? []),
  setSocialProofTiles,
);

/** Renews the bulletins of all boards each time the customer comes to the screen. */
export const useGetBrazeContentCardsOnFocus = (enabled = true, onFinished?: () => void) =>
  useFetchOnFocus(getBrazeContentCards, enabled, onFinished);

export const useGetBrazeSocialProofTiles = (enabled = true, onFinished?: () => void) =>
  useFetchOnFocus(getBrazeSocialProofTiles, enabled, onFinished);

function useFetchOnFocus(fetch: CardsFetch, enabled: boolean, onFinished?: () => void) {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const latestOnFinished = useLatestRef(onFinished);
  const refresh = useCallback(async () => {
    setIsLoading(true);
    await dispatch(fetch);
    latestOnFinished.current?.();
    setIsLoading(false);
  }, [dispatch, fetch, latestOnFinished]);
  useFocusEffect(
    useCallback(() => {
      if (enabled) void refresh();
    }, [enabled, refresh]),
  );
  return { isLoading, refresh };
}
