import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { requireOwed } from './requireOwed';

const CHANGED = /^What you owe has changed/;
const FAILED = /^Something went wrong on our side/;
const NO_ANSWER = /Check your connection/;

test.each([
  ['is owed still', () => Promise.resolve(25), /^paid$/],
  ['was paid meanwhile', () => Promise.resolve(0), CHANGED],
  ['the back end fails to tell', () => Promise.reject({ status: 503 }), FAILED],
  ['can’t be asked', () => Promise.reject({ status: 'FETCH_ERROR' }), NO_ANSWER],
  ['isn’t told in time', () => new Promise<number>(() => {}), NO_ANSWER],
])('what %s', async (_, read, outcome) => {
  vantuStore.setStore(createStore());
  jest.useFakeTimers();
  const ending = requireOwed(read(), (left) => left >= 25).then(
    () => 'paid',
    ({ explanation }) => explanation.subheaderText,
  );
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(await ending).toMatch(outcome);
});
