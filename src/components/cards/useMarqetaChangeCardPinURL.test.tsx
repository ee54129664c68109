/*
 * Tests the PIN page's address by running the hook against a real store and a faked `fetch`.
 * `openPage` does the shared work: it answers both queries, waits for loading to end and hands
 * back the address, or undefined where there is none.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import type { BankingDebitCard } from '@/domain/banking/debitCards';
import { useMarqetaChangeCardPinURL } from './useMarqetaChangeCardPinURL';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

/**
 * An active card by default, which a test varies by the fields it passes. The token holds # and &
 * on purpose, as both have a meaning of their own in an address.
 */
const card = (fields: Partial<BankingDebitCard>): BankingDebitCard => ({
  card_id: 'card',
  state: 'ACTIVE',
  type: 'PHYSICAL',
  card_token: 'card#1&2',
  last_four: '5309',
  created_on: '2026-03-01T12:00:00Z',
  ...fields,
});

async function openPage(card: BankingDebitCard) {
  // One fake serves both queries: an address with "onetimeusetoken" in it gets the tokens, any
  // other the list of cards.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      Response.json(
        (request as Request).url.includes('onetimeusetoken')
          ? { one_time_use_token: 'once', user_token: 'user' }
          : [card],
      ),
    );
  const store = createStore();
  store.dispatch(updateUserId('anna'));
  const { result } = await renderHook(() => useMarqetaChangeCardPinURL(card), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current[1]).toBe(false));
  // Taken before `customerLeft` is dispatched, so the result is the address as it stood while the
  // customer was signed in.
  const [url] = result.current;
  await act(() => void store.dispatch(customerLeft()));
  return url;
}

test('the page is told of the card, whatever signs its values have', async () => {
  const url = await openPage(card({}));
  const { searchParams, hash } = new URL(url ?? '');
  // Unencoded, the & would end this value early and the # would move the rest of the address into
  // `hash`.
  expect(searchParams.get('card_token')).toBe('card#1&2');
  expect(searchParams.get('one_time_token')).toBe('once');
  expect(hash).toBe('');
});

test('without a card that pays there is no page', async () => {
  expect(await openPage(card({ state: 'BLOCKED' }))).toBeUndefined();
});
