/*
 * Decides whether to suggest adding the card to the phone's wallet, and builds that task. Focus
 * starts both the cards query and the wallet check; the card is then read from the store, and the
 * check writes its answer into the two states held here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import { showAddToDigitalWalletCTA } from '@/domain/bankingUser/bankingFeatureSelectors';
import { isIOS, isWeb } from '@/platform/os';
import type { CardTaskResult } from './CardTask';
import { useGetAddToWalletStatus } from './useGetAddToWalletStatus';
import './strings';

const KEY = 'add-to-native-wallet-task-cell';
export const ADD_TO_WALLET_ANALYTICS = 'AddToWalletTask';

/** For a card that isn't in the phone's wallet yet. */
export function useGetAddToWalletTask(): CardTaskResult {
  // The web never counts as focused, so neither the query nor the wallet check runs there, while
  // the hooks are still called in the same order.
  const isFocused = useIsFocused() && !isWeb();
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const cards = useGetBankingCardsQuery({ userId }, { skip: !isFocused || !isBankingActive });
  const card = useAppSelector(selectActiveOrBlockedCard);
  const isOffered = useAppSelector(showAddToDigitalWalletCTA);
  // Undefined until the wallet has answered once; false is an answer.
  const [canAdd, setCanAddCardToWallet] = useState<boolean>();
  // True from the start, because the first render comes before the effect that asks.
  const [isFetching, setIsWalletStatusFetching] = useState(true);
  useGetAddToWalletStatus({
    cardId: card?.card_id,
    lastFour: card?.last_four,
    isFocused,
    setIsWalletStatusFetching,
    setCanAddCardToWallet,
  });

  // Both routes are prepared at each render, card or not. Without a card no task is returned, so
  // the fallback is never opened.
  const cardId = card?.card_id ?? '';
  const add = useOpenRoute('Card', { screen: 'AddToWallet', params: { cardId } });
  // A card that was never mailed has no PIN yet.
  const choosePinFirst = useOpenRoute('Card', {
    screen: 'ChangePinWallet',
    params: { addWalletCardId: cardId },
  });
  const onPress = card?.type === 'VIRTUAL' ? choosePinFirst : add;

  // The first check counts as loading: fetching, with canAdd undefined. On a later visit canAdd is
  // still true from the last answer, so the task stays in view while the wallet is asked again.
  // After a failed first check fetching is false, and there is neither loading nor a task.
  const isLoading = cards.isLoading || (isFetching && canAdd === undefined);
  if (isWeb() || !card || !canAdd || !isOffered) return { isLoading };
  return {
    isLoading,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('addToWalletTaskHeader', {
        OS: isIOS() ? templateTs1('apple') : templateTs1('google'),
      }),
      subheader: templateTs1('addToWalletTaskSubheader', { OS: templateTs1('digital') }),
      analytics: [ADD_TO_WALLET_ANALYTICS],
      onPress,
    },
  };
}
