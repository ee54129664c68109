import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getBankingCardsSelect } from './bankingCardsApi';
import {
  type BankingDebitCard,
  type CardShipmentTracking,
  CardState,
  CardTrackingState,
} from './debitCards';

/* Which of the customer's debit cards a feature is about. Nothing before the cards are loaded. */

const selectDebitCards = (state: RootState): BankingDebitCard[] =>
  getBankingCardsSelect(state, selectUserId(state)) ?? EMPTY_ARRAY;

const isUsed = ({ state }: BankingDebitCard) =>
  state === CardState.Active || state === CardState.Blocked;

/** The card in the customer's purse, before one that is on their phone only. */
export const selectActiveOrBlockedCard = createSelector([selectDebitCards], (cards) => {
  const used = cards.filter(isUsed);
  return used.find(({ type }) => type === 'PHYSICAL') ?? used[0];
});

export const selectActiveCard = createSelector([selectDebitCards], (cards) => {
  const active = cards.filter(({ state }) => state === CardState.Active);
  return active.find(({ type }) => type === 'PHYSICAL') ?? active[0];
});

export const selectCard = sharedSelector(
  (cardId: string) => (state: RootState) =>
    selectDebitCards(state).find(({ card_id }) => card_id === cardId),
);

/** The one that the customer is still to activate. */
export const selectUnactivatedCard = createSelector([selectDebitCards], (cards) =>
  cards.find(({ state }) => state === CardState.Unactivated),
);

/** How far it has come. */
export const selectUnactivatedCardTracking = createSelector(
  [selectUnactivatedCard],
  (card): CardShipmentTracking | undefined => {
    return card && { shipmentData: card.shipment ?? { status: CardTrackingState.Processing } };
  },
);

export const selectTempCard = createSelector([selectDebitCards], (cards) =>
  cards.find((card) => card.is_temporary && isUsed(card)),
);

/** Any card that can pay can be put on the phone too. */
export const selectCardToAddToWallet = selectActiveCard;
