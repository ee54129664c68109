import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';
import { createStore } from '@/core/store/createStore';
import { addCardThroughVault } from './sendThroughVault';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('cards that the bank is slow to list are added, each once', async () => {
  const { dispatch, getState } = createStore();
  const { signal } = new AbortController();
  const api = { dispatch, getState, signal, endpoint: 'addCard' } as unknown as BaseQueryApi;
  const listed: string[] = [];
  const add = async (card_id: string) => {
    const submit = jest.fn(async () => {
      setTimeout(() => listed.push(card_id), 12_000);
      return { code: 200, body: { card_id } };
    });
    const adding = addCardThroughVault(
      { touches: [], readIds: async () => [...listed] },
      api,
      submit,
    );
    await jest.advanceTimersByTimeAsync(11_000);
    expect(submit).toHaveBeenCalledTimes(1);
    return adding;
  };
  expect(await add('first')).toEqual({ data: 'first' });
  expect(await add('second')).toEqual({ data: 'second' });
});
