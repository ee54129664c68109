/*
 * Adds the mutations that activate a card and order a permanent one to the shared API, and exports
 * their hooks. Only the order names the cards cache tag; activation turns the error modal off.
 */
import { BANKING_CARDS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

const newCardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandActivateCard: command('ACTIVATE_CARD', { showErrorModal: false }),
      bankingCommandOrderPermanentCard: command('ORDER_PERMANENT_CARD', {
        touches: [BANKING_CARDS_CACHE_TAG],
      }),
    };
  },
});

export const {
  useBankingCommandActivateCardMutation,
  useBankingCommandOrderPermanentCardMutation,
} = newCardCommands;
