import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import {
  useBankingCommandReplaceDamagedCardMutation,
  useBankingCommandReplaceMissingCardMutation,
  useBankingCommandReplaceStolenCardMutation,
} from '@/domain/banking/commands/cardCommands';
import { updateReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';
import type { CardRoutes } from '../routes';
import { cardToReplace, type ReplaceReason } from './cardToReplace';
import './strings';

const LOGGERS = {
  damaged: loggerOf('BankingReplaceDamagedCard'),
  missing: loggerOf('BankingReplaceMissingCard'),
  stolen: loggerOf('BankingReplaceStolenCard'),
};

function loggerOf(namespace: string) {
  return new EnhancedLogger({ namespace, teamTag: 'CORE_APP' });
}

/** Orders a new card, and leads back to the card's screen. */
export function useReplaceCard(reason: ReplaceReason) {
  const navigation = useNavigation<NavigationProp<CardRoutes>>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const { data: cards = [] } = useGetBankingCardsQuery({ userId });
  // Another try is about the same card, which may be closed by now: then no second one is ordered.
  const listedCard = cardToReplace(cards, reason);
  const [card, setCard] = useState(listedCard);
  if (!card && listedCard) setCard(listedCard);
  const [order, { isLoading: isOrdering }] = useOrder(reason);

  async function replace() {
    if (!card) {
      LOGGERS[reason].error('There is no card to replace');
      dispatch(showErrorModal());
      return;
    }
    const { error } = await order({ card_id: card.card_id });
    if (error) {
      // The error modal tells the customer.
      LOGGERS[reason].error('Unable to replace a card', { error });
      return;
    }
    dispatch(updateReplaceCardTimestamp(Date.now()));
    toast.show({ header: templateTs1('replaceCardOrderedToast'), closeOnNavigate: false });
    // The customer may have gone on to another screen.
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('CardDetails'));
  }

  return { replace, isOrdering };
}

function useOrder(reason: ReplaceReason) {
  const damaged = useBankingCommandReplaceDamagedCardMutation();
  const missing = useBankingCommandReplaceMissingCardMutation();
  const stolen = useBankingCommandReplaceStolenCardMutation();
  return { damaged, missing, stolen }[reason];
}
