/*
 * Takes a card payment through the confirmation page of the card's bank and reports how it ended.
 * The account's traces are read first, then the page opens and the hook waits until `endCardCheck`
 * is called for the same URL. Unless the payment was declined, the traces are then compared under
 * a loader to see whether the money came in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useLoader } from '@/core/loader/useLoader';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import '../navigation/routes';
import { awaitCardCheck } from './cardChecks';
import './strings';
import { watchForMoney } from './watchForMoney';

/** "arriving": confirmed, but not to be seen yet. "unknown": nobody can tell. */
export type CardCheckEnding = 'added' | 'arriving' | 'notMade' | 'unknown';

/** Lets the customer confirm a card payment to the card's bank, then looks for the money itself. */
export function useCardCheck() {
  const store = useAppStore();
  const navigation = useNavigation();
  const [isLooking, setIsLooking] = useState(false);
  useLoader({
    isLoading: isLooking,
    variant: 'opaque',
    loadingText: {
      title: templateTs1('cardCheckLookingTitle'),
      subtitle: templateTs1('cardCheckLookingSubtitle'),
    },
  });

  return async (transfer: Transfer, url: string): Promise<CardCheckEnding> => {
    // Started before the page opens: a reading taken after the confirmation could already contain
    // the new money, which would then look as if it had never come.
    const watch = watchForMoney(store, transfer);
    // Registered ahead of the navigation, because `endCardCheck` can only resolve a waiter that is
    // already in the map.
    const isOver = awaitCardCheck(url);
    navigation.navigate('MoveMoney', { screen: 'Checkout3ds', params: { url } });
    const result = await isOver;
    if (result === 'declined') return 'notMade';
    setIsLooking(true);
    try {
      const waitForMoney = await watch;
      await waitForMoney();
      return 'added';
    } catch (error) {
      if (result === 'confirmed') return 'arriving';
      // Only a closed page gets here, so the accounts alone have to tell whether nothing was made.
      return error instanceof LostReplyError && error.isKnownNotMade ? 'notMade' : 'unknown';
    } finally {
      setIsLooking(false);
    }
  };
}
