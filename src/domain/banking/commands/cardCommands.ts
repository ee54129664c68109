import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_CARDS_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCardsApi, getBankingCardsSelect } from '../bankingCardsApi';
import { isUnactivated } from '../debitCardSelectors';
import { type BankingDebitCard, CardState } from '../debitCards';
import { bankingCommandsOf } from './bankingCommandsOf';
import './strings';

type Card = { card_id: string };

/** The wallet pays with the account's cards too. */
const touches = [BANKING_CARDS_CACHE_TAG, HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG] as const;
/** Whoever is new to the account has it as a step to take. */
const touchesWithStep = [...touches, USER_CHECKLIST_CACHE_TAG] as const;
const thing = () => templateTs1('commandThingCard');

const readCards = (store: ApiStore) =>
  readNow(store, bankingCardsApi.endpoints.getBankingCards, {
    userId: selectUserId(store.getState()),
  });

/** The command is about one card, which then is so. */
const becomes = (isSo: (card: BankingDebitCard) => boolean | undefined) => ({
  touches,
  thing,
  isDone: async ({ card_id }: Card, store: ApiStore) =>
    (await readCards(store)).some((card) => card.card_id === card_id && isSo(card)),
});
const isReplaced = (isReported: (card: BankingDebitCard) => boolean | undefined) => ({
  thing,
  // The step is to be taken with the next one, and may have more time.
  touches: touchesWithStep,
  async isDone({ card_id }: Card, store: ApiStore, hasYes: boolean) {
    const card = (await readCards(store)).find((one) => one.card_id === card_id);
    // The bank may not tell why a card is closed, nor list it any more.
    const isClosed = card === undefined || card.state === CardState.Terminated;
    return (hasYes && isClosed) || Boolean(card && isReported(card));
  },
});
/** The switch moves back unless the card's record follows. */
const becomesOfState = (wanted: CardState) => ({
  ...becomes(({ state }) => state === wanted),
  mustShow: true,
});

export const cardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandFreezeCard: command('FREEZE_CARD', becomesOfState(CardState.Blocked)),
      bankingCommandUnfreezeCard: command('UNFREEZE_CARD', becomesOfState(CardState.Active)),

      bankingCommandReplaceDamagedCard: command(
        'REPLACE_DAMAGED_CARD',
        isReplaced((card) => card.reported_damaged),
      ),
      bankingCommandReplaceMissingCard: command(
        'REPLACE_MISSING_CARD',
        isReplaced((card) => card.reported_missing),
      ),
      bankingCommandReplaceStolenCard: command(
        'REPLACE_STOLEN_CARD',
        isReplaced((card) => card.reported_lost_stolen),
      ),

      bankingCommandActivateCard: command('ACTIVATE_CARD', {
        touches: touchesWithStep,
        thing,
        // The customer hears which details don't match.
        showErrorModal: false,
        // The page for its PIN would take another card before.
        mustShow: true,
        isDone: async ({ last_four }, store) => {
          const card = (await readCards(store)).find(
            (one) => one.last_four === last_four && one.state === CardState.Active,
          );
          return card !== undefined && { reply: { card_id: card.card_id } };
        },
      }),
      bankingCommandOrderPermanentCard: command('ORDER_PERMANENT_CARD', {
        touches: touchesWithStep,
        thing,
        isDone: async (_, store) => (await readCards(store)).some(isUnactivated),
      }),
      bankingCommandUpgradeToBuilderCard: command('UPGRADE_TO_BUILDER_CARD', {
        touches,
        thing,
        // The new card is the one that wasn't there before.
        isDone: async (_, store) => {
          const before = getBankingCardsSelect(store.getState(), selectUserId(store.getState()));
          const cards = await readCards(store);
          return before !== undefined && cards.length > before.length;
        },
      }),
    };
  },
});

export const {
  useBankingCommandFreezeCardMutation,
  useBankingCommandUnfreezeCardMutation,
  useBankingCommandReplaceDamagedCardMutation,
  useBankingCommandReplaceMissingCardMutation,
  useBankingCommandReplaceStolenCardMutation,
  useBankingCommandActivateCardMutation,
  useBankingCommandOrderPermanentCardMutation,
  useBankingCommandUpgradeToBuilderCardMutation,
} = cardCommands;
