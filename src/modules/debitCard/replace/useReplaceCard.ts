/*
 * Sends the replacement command that fits the reason, then records the time, shows a toast and
 * returns to the card's screen. These steps follow only a successful order; a failed one is logged
 * and leaves the customer on the page.
 */
import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandReplaceDamagedCardMutation,
  useBankingCommandReplaceMissingCardMutation,
  useBankingCommandReplaceStolenCardMutation,
} from '@/domain/banking/commands/cardCommands';
import { updateReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';
import type { CardRoutes } from '../routes';
import type { ReplaceReason } from './replaceableCards';
import './strings';

const LOGGERS = {
  damaged: loggerOf('BankingReplaceDamagedCard'),
  missing: loggerOf('BankingReplaceMissingCard'),
  stolen: loggerOf('BankingReplaceStolenCard'),
};

/**
 * Has to stay a function declaration: LOGGERS calls it above this line while the module loads,
 * which a const would not allow.
 */
function loggerOf(namespace: string) {
  return new EnhancedLogger({ namespace, teamTag: 'CORE_APP' });
}

/** Orders a new card in place of this one, and leads back to the card's screen. */
export function useReplaceCard(reason: ReplaceReason, card_id: string) {
  const navigation = useNavigation<NavigationProp<CardRoutes>>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [order, { isLoading: isOrdering }] = useOrder(reason);

  async function replace() {
    // A failure comes back as a field of the result, so it is checked here and not caught.
    const { error } = await order({ card_id });
    if (error) {
      // The error modal tells the customer.
      LOGGERS[reason].error('Unable to replace a card', { error });
      return;
    }
    dispatch(updateReplaceCardTimestamp(Date.now()));
    // The toast has to outlive the navigation that follows at once.
    toast.show({ header: templateTs1('replaceCardOrderedToast'), closeOnNavigate: false });
    // The customer may have gone on to another screen.
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('CardDetails'));
  }

  return { replace, isOrdering };
}

/**
 * Calls all three hooks on each render, since React needs the same hooks in the same order, and
 * only then picks one.
 */
function useOrder(reason: ReplaceReason) {
  const damaged = useBankingCommandReplaceDamagedCardMutation();
  const missing = useBankingCommandReplaceMissingCardMutation();
  const stolen = useBankingCommandReplaceStolenCardMutation();
  return { damaged, missing, stolen }[reason];
}
