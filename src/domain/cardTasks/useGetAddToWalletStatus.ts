/*
 * Reads the session, asks for the card's wallet status and reports through the caller's setters,
 * keeping no state of its own. It runs again when the card, the focus or a setter changes, so the
 * setters must be stable, as those of useState are; a new function at each render would ask each
 * time.
 */
import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession } from '@/core/session/getSession';
import { getCardNativeWalletStatus } from './getCardNativeWalletStatus';

const logger = baseLogger.extend('Linking');

type Options = {
  cardId?: string;
  lastFour?: string;
  isFocused: boolean;
  setIsWalletStatusFetching: (isFetching: boolean) => void;
  setCanAddCardToWallet: (canAdd: boolean) => void;
  setIsCardInWallet?: (isIn: boolean) => void;
};

/** Keeps its caller told whether a card can be added to the phone's wallet; asks at each visit. */
export function useGetAddToWalletStatus(options: Options): void {
  const {
    cardId,
    lastFour,
    isFocused,
    setIsWalletStatusFetching,
    setCanAddCardToWallet,
    setIsCardInWallet,
  } = options;
  useEffect(() => {
    // Says false even though nothing was asked, for callers that start out as fetching.
    if (!isFocused || !cardId || !lastFour) return setIsWalletStatusFetching(false);
    // Belongs to this run alone. The cleanup clears it, so a late answer for an earlier card can't
    // overwrite the present one; the request itself isn't cancelled.
    let isWanted = true;
    const ask = async () => {
      const session = await getSession();
      // Reports nothing about the card, but the fetching still ends below.
      if (!session) return;
      const status = await getCardNativeWalletStatus({
        cardId,
        cardLastFour: lastFour,
        token: session.token.accessToken,
        testEnv: false,
      });
      if (!isWanted) return;
      setCanAddCardToWallet(status === 'CARD_DOESNT_EXIST');
      setIsCardInWallet?.(status === 'CARD_ALREADY_EXISTS');
    };
    setIsWalletStatusFetching(true);
    ask()
      // Without an answer the card isn't offered, and nobody waits for it.
      .catch((error) => logger.error('The wallet of the phone didn’t answer', { error }))
      .finally(() => isWanted && setIsWalletStatusFetching(false));
    return () => {
      isWanted = false;
    };
  }, [
    cardId,
    lastFour,
    isFocused,
    setIsWalletStatusFetching,
    setCanAddCardToWallet,
    setIsCardInWallet,
  ]);
}
