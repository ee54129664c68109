import { useEffect, useEffectEvent, useRef } from 'react';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { baseLogger } from '@/core/logger/baseLogger';
import { deleteItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetWalletDefaultCardQuery, useSetWalletDefaultCardMutation } from './haldenWalletApi';
import { selectAllCards, validTamloCards } from './walletCards';

const logger = baseLogger.extend('Wallet Default Card');

const keyOf = (userId: string) => `${userId}:WALLET_DEFAULT_CARD_ID`;

/** For a first card, which the customer may leave the app with before it can pay. */
export const rememberFirstCard = (userId: string, cardId: string) =>
  setItemInAsyncStorage(keyOf(userId), JSON.stringify(cardId));

/**
 * Makes the card that was added first the default, once it can pay and unless there is one.
 * It tries once for each visit, and keeps the choice for the next one if that fails.
 */
export function useSetWalletDefaultCardIfNullEffect() {
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const key = keyOf(useAppSelector(selectUserId));
  const { data: chosenId } = useGetAndParseFromAsyncStorage<string>(key);
  const held = useGetWalletDefaultCardQuery({ wallet_id }, { skip: !wallet_id });
  const cards = validTamloCards(useAppSelector(selectAllCards({ includeRemoved: false })));
  const [setDefaultCard] = useSetWalletDefaultCardMutation();

  const canPay = cards.some(({ card_id }) => card_id === chosenId);
  const isDue = held.isSuccess && !held.data.default_card_id && canPay;
  const hasTried = useRef(false);
  const apply = useEffectEvent(async (card_id: string) => {
    try {
      await setDefaultCard({ card_id, wallet_id }).unwrap();
      await deleteItemFromAsyncStorage(key);
    } catch (error) {
      const message = 'Error while trying to update default card initially from storage.';
      logger.error(message, { error });
    }
  });
  useEffect(() => {
    if (!isDue || !chosenId || hasTried.current) return;
    hasTried.current = true;
    void apply(chosenId);
  }, [isDue, chosenId]);
}
