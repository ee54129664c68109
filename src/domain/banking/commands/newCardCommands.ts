import { BANKING_CARDS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { ApplicationAddress } from '@/core/profile/types';
import { bankingCommandsOf } from './bankingCommandsOf';

/** Commands about a card that the customer is still to use, by their `command_name`. */
export type NewCardCommands = {
  /** The card then takes the place of the one before. Sent again, it changes nothing more. */
  ACTIVATE_CARD(card: {
    last_four: string;
    /** MM/YY */
    expiration_date: string;
  }): { card_id: string };
  /** Replaces a temporary card. Sent again, it orders no second one. */
  ORDER_PERMANENT_CARD(order: { mailing_address: ApplicationAddress }): void;
  /** Goes through the card vault, which adds the number and the security code. */
  LINK_RETAIL_CARD(card: { user_id: string }): { card_id: string };
};

const newCardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandActivateCard: command('ACTIVATE_CARD', { showErrorModal: false }),
      bankingCommandOrderPermanentCard: command('ORDER_PERMANENT_CARD', {
        invalidates: [BANKING_CARDS_CACHE_TAG],
      }),
    };
  },
});

export const {
  useBankingCommandActivateCardMutation,
  useBankingCommandOrderPermanentCardMutation,
} = newCardCommands;
