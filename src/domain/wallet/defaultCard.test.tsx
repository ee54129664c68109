import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Session } from '@/core/session/types';
import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { chooseDefaultCard } from './chooseDefaultCard';
import type { WalletCard } from './endpoints';
import { useGetWalletCardsQuery } from './haldenWalletApi';
import { useSetWalletDefaultCardIfNullEffect } from './useSetWalletDefaultCardIfNullEffect';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

const card = (card_id: string, fields: Partial<WalletCard> = {}): WalletCard => ({
  card_id,
  last_4: '4417',
  state: 'ACTIVE',
  ...fields,
});
const old = card('old', { order: 1 });
const recent = card('recent', { order: 2 });
const frozen = card('frozen', { order: 3, state: 'BLOCKED' });
const discount = card('discount', { order: 4, card_type: 'ASSOCIATE_DISCOUNT_CARD' });

test.each([
  ['a card switched on takes over', [old, recent], 'recent', 'recent'],
  [
    'the newest that can pay follows one switched off',
    [old, recent, frozen, discount],
    'old',
    'recent',
  ],
  ['no card follows the only one that can pay', [old, frozen, discount], 'old', undefined],
])('%s', (_, walletCards, cardId, expected) => {
  expect(chooseDefaultCard({ walletCards, defaultCardId: 'old', cardId })).toBe(expected);
});

const KEY = 'me:WALLET_DEFAULT_CARD_ID';

/** Opens the wallet of a customer who chose a card during sign-up, and gives what was asked for. */
async function openWallet(held: { defaultCardId?: string; cards?: WalletCard[]; fails?: boolean }) {
  await setItemInAsyncStorage(KEY, '"old"');
  const choices: unknown[] = [];
  let kept = held.defaultCardId;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.url.includes('/v1/cards')) return Response.json({ cards: held.cards ?? [old] });
    if (request.method === 'PUT') {
      const choice = await request.json();
      choices.push(choice);
      if (!held.fails) kept = choice.card_id;
      return new Response(null, { status: held.fails ? 400 : 200 });
    }
    return Response.json({ default_card_id: kept });
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const enrollments = { vantu_wallet: { id: 'wallet', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as Session));
  await renderHook(
    () => {
      useGetWalletCardsQuery({ includeRemoved: false });
      useSetWalletDefaultCardIfNullEffect();
    },
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  for (let round = 0; round < 20; round++) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  }
  return { choices, isChoiceKept: (await getItemFromAsyncStorage(KEY)) !== null };
}

test.each([
  ['is made the default, and forgotten', {}, 1, false],
  ['is tried once for a visit, and kept when that fails', { fails: true }, 1, true],
  ['waits while it can’t pay', { cards: [card('old', { state: 'PENDING' })] }, 0, true],
  ['gives way to a default card', { defaultCardId: 'recent' }, 0, true],
])('the card chosen during sign-up %s', async (_, held, times, isKept) => {
  const { choices, isChoiceKept } = await openWallet(held);
  expect(choices).toEqual(Array.from({ length: times }, () => ({ card_id: 'old' })));
  expect(isChoiceKept).toBe(isKept);
});
