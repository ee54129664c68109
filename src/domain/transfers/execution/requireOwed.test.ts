import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { requireOwed } from './requireOwed';

const CHANGED = /^What you owe has changed/;
const UNKNOWN = /^We couldn’t check what you still owe/;

test.each([
  ['is owed still', () => Promise.resolve(25), /^paid$/],
  ['was paid meanwhile', () => Promise.resolve(0), CHANGED],
  ['can’t be read', () => Promise.reject(new Error('down')), UNKNOWN],
  ['isn’t told in time', () => new Promise<number>(() => {}), UNKNOWN],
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
