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

export const isUsed = ({ state }: BankingDebitCard) =>
  state === CardState.Active || state === CardState.Blocked;

/** On its way, or waiting in its envelope. */
export const isUnactivated = (card: BankingDebitCard) =>
  !isUsed(card) && card.state !== CardState.Terminated;

export const isPhysical = ({ type }: BankingDebitCard) => type !== 'VIRTUAL';

/** The newest card is the customer's; one in their purse comes before one that is on their phone only. */
export const byImportance = (one: BankingDebitCard, other: BankingDebitCard) =>
  Number(isPhysical(other)) - Number(isPhysical(one)) ||
  Date.parse(other.created_on) - Date.parse(one.created_on);

const selectFirst = (test: (card: BankingDebitCard) => boolean) =>
  createSelector([selectDebitCards], (cards) => cards.filter(test).sort(byImportance)[0]);

export const selectActiveOrBlockedCard = selectFirst(isUsed);

/** Both cards in use, the one in the purse and the one on the phone. No screen needs them together yet. */
export const selectActiveOrBlockedPhysicalAndVirtualCardDetails = createSelector(
  [
    selectFirst((card) => isUsed(card) && isPhysical(card)),
    selectFirst((card) => isUsed(card) && !isPhysical(card)),
  ],
  (physical, virtual) => ({
    physicalCardId: physical?.card_id,
    physicalCardProductToken: physical?.card_product_token,
    virtualCardId: virtual?.card_id,
    virtualCardProductToken: virtual?.card_product_token,
  }),
);

export const selectCard = sharedSelector(
  (cardId: string) => (state: RootState) =>
    selectDebitCards(state).find(({ card_id }) => card_id === cardId),
);

/** The one that the customer is still to activate. */
export const selectUnactivatedCard = selectFirst(isUnactivated);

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

/** Without a card in use it is the next one, which pays online and by phone before it arrives. */
export const selectCurrentCard = (state: RootState) =>
  selectActiveOrBlockedCard(state) ?? selectUnactivatedCard(state);

export const selectCardToAddToWallet = (state: RootState) => {
  const card = selectCurrentCard(state);
  return card?.state === CardState.Blocked ? undefined : card;
};
