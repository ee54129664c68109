import { expect, test } from '@jest/globals';
import { Clock } from './Clock.ts';
import { Settling } from './Settling.ts';

test('a change shows after its reads and its time, and later changes build on what is there', () => {
  const clock = new Clock();
  clock.stopAt(0);
  const balance = new Settling(clock, 100);
  balance.change((cents) => cents - 30, { afterReads: 1, afterMs: 1500 });
  balance.change((cents) => cents + 5);

  expect(balance.read()).toBe(105);
  expect(balance.read()).toBe(105);
  clock.advance(1499);
  expect(balance.read()).toBe(105);
  clock.advance(1);
  expect(balance.read()).toBe(75);
});
