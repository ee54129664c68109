import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_CARDS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCardsApi } from '../bankingCardsApi';
import { CardState } from '../debitCards';
import { bankingCommandsOf } from './bankingCommandsOf';
import './strings';

type Card = { card_id: string };

/** The wallet pays with the account's cards too. */
const touches = [BANKING_CARDS_CACHE_TAG, HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG] as const;
const thing = () => templateTs1('commandThingCard');

const readCard = async ({ card_id }: Card, store: ApiStore) => {
  const userId = selectUserId(store.getState());
  const cards = await readNow(store, bankingCardsApi.endpoints.getBankingCards, { userId });
  return cards.find((card) => card.card_id === card_id);
};

/** Freezes a card, or takes that back. */
const becomes = (state: CardState) => ({
  touches,
  thing,
  isDone: async (card: Card, store: ApiStore) => (await readCard(card, store))?.state === state,
});

const cardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandUpgradeToBuilderCard: command('UPGRADE_TO_BUILDER_CARD', {
        touches: [BANKING_CARDS_CACHE_TAG],
      }),
      bankingCommandFreezeCard: command('FREEZE_CARD', becomes(CardState.Blocked)),
      bankingCommandUnfreezeCard: command('UNFREEZE_CARD', becomes(CardState.Active)),
      bankingCommandReplaceDamagedCard: command('REPLACE_DAMAGED_CARD'),
      bankingCommandReplaceMissingCard: command('REPLACE_MISSING_CARD'),
      bankingCommandReplaceStolenCard: command('REPLACE_STOLEN_CARD'),
    };
  },
});

export const {
  useBankingCommandUpgradeToBuilderCardMutation,
  useBankingCommandFreezeCardMutation,
  useBankingCommandUnfreezeCardMutation,
  useBankingCommandReplaceDamagedCardMutation,
  useBankingCommandReplaceMissingCardMutation,
  useBankingCommandReplaceStolenCardMutation,
} = cardCommands;
