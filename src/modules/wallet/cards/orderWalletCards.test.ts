/*
 * Checks the stacking order, back to front, with and without a default card.
 */
import type { WalletCard } from '@/domain/wallet/endpoints';
import { orderWalletCards } from './orderWalletCards';

const card = (order: number, state = 'ACTIVE'): WalletCard => ({
  card_id: `card ${order}`,
  last_4: '4417',
  state,
  order,
});

test('the card that pays lies in front, the newest of the others at the back', () => {
  const cards = [card(1), card(3), card(2), card(4, 'REMOVED')];
  const order = (defaultId?: string) =>
    orderWalletCards(cards, defaultId).map((each) => each.order);
  // The removed card 4 drops out; 3, 2, 1 remain, and the default 3 moves to the end.
  expect(order('card 3')).toEqual([2, 1, 3]);
  expect(order()).toEqual([3, 2, 1]);
});
