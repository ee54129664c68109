/*
 * Checks which card each selector picks when a customer has several. Each case puts its cards
 * straight into the query cache of a new store and compares the picks by `card_id`. The cards
 * differ in state, type and month, which are what the selectors filter and sort by.
 */
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingCardsApi } from './bankingCardsApi';
import {
  selectActiveOrBlockedCard,
  selectActiveOrBlockedPhysicalAndVirtualCardDetails,
  selectCardToAddToWallet,
  selectUnactivatedCard,
} from './debitCardSelectors';
import { type BankingDebitCard, CardState } from './debitCards';

/**
 * `month` must be one digit: 3 gives `2026-03-01T12:00:00Z`. `fields` comes last, so it can
 * replace the type.
 */
const card = (card_id: string, month: number, fields: Partial<BankingDebitCard>) =>
  ({
    card_id,
    type: 'PLASTIC',
    created_on: `2026-0${month}-01T12:00:00Z`,
    ...fields,
  }) as BankingDebitCard;

const old = card('old', 1, { state: CardState.Active });
const frozen = card('frozen', 2, { state: CardState.Blocked });
const virtual = card('virtual', 3, { state: CardState.Active, type: 'VIRTUAL' });
const closed = card('closed', 4, { state: CardState.Terminated });
const cameDamaged = card('came damaged', 5, { state: 'ON_ITS_WAY' });
const next = card('next', 6, { state: 'ON_ITS_WAY' });

// In the first case `virtual` is the newest in use, but physical cards come first, so `frozen` of
// February wins over `old` of January. It is blocked, so there is none for the phone.
test.each([
  ['of two in use, the newest', [old, frozen, virtual, closed], 'frozen', undefined, undefined],
  ['the one on the phone, without another', [closed, virtual], 'virtual', undefined, 'virtual'],
  ['the card that was ordered last', [old, cameDamaged, next], 'old', 'next', 'old'],
  ['after a theft, the new one', [closed, next], undefined, 'next', 'next'],
])('%s', async (_, cards, inUse, expected, forPhone) => {
  const store = createStore();
  // Has to be the id under which the cards are cached below, because the selectors look them up by
  // it.
  store.dispatch(updateUserId('anna'));
  await store.dispatch(
    bankingCardsApi.util.upsertQueryData('getBankingCards', { userId: 'anna' }, cards),
  );
  const state = store.getState();
  expect(selectActiveOrBlockedCard(state)?.card_id).toBe(inUse);
  expect(selectUnactivatedCard(state)?.card_id).toBe(expected);
  expect(selectCardToAddToWallet(state)?.card_id).toBe(forPhone);
  const { physicalCardId, virtualCardId } =
    selectActiveOrBlockedPhysicalAndVirtualCardDetails(state);
  // A physical card in use beats a virtual one, so the general pick is also the physical one
  // unless it is `virtual`.
  expect([physicalCardId, virtualCardId]).toEqual([
    inUse === 'virtual' ? undefined : inUse,
    cards.includes(virtual) ? 'virtual' : undefined,
  ]);
});
