import type { Doubt } from './doubts';
import { judgeEarlierTry, type Verdict } from './judgeEarlierTry';

const MINUTE = 60_000;
const at = 100 * MINUTE;

/** $25, sent a minute ago without a key. */
const sent: Doubt = {
  amount: 25,
  payee: 'Vacation',
  trail: { type: 'pocket-to-pocket', pocketId: 'checking', isMoneyOut: true, cents: 25_00 },
  since: at - MINUTE,
};
const underKey: Doubt = { ...sent, key: 'first' };
const long = { since: at - 16 * MINUTE };
/** By a payment over another amount, which has to do without its key; or confirmed elsewhere. */
const arrivesLate = { lastArrival: at + MINUTE };

type Next = Parameters<typeof judgeEarlierTry>[1];
const comesBack: Next = { amount: 25, isOwnRetry: false, isKnown: false, at };
const pressesAgain: Next = { ...comesBack, isOwnRetry: true };
const hasHeard: Next = { ...comesBack, isKnown: true };

test.each<[string, Doubt, Next, Verdict]>([
  ['has a key', underKey, comesBack, 'ask again'],
  ['has a key, and is a while ago', { ...underKey, ...long }, comesBack, 'look first'],
  ['has a key, and was pressed here', { ...underKey, ...long }, pressesAgain, 'ask again'],
  ['may arrive late', { ...underKey, ...arrivesLate }, pressesAgain, 'look first'],
  ['has no key', sent, pressesAgain, 'look first'],
  ['was seen to be made', { ...underKey, ending: 'made' }, pressesAgain, 'look first'],
  ['was seen to wait', { ...underKey, ending: 'waiting' }, pressesAgain, 'look first'],
  ['was never made', { ...underKey, ending: 'never made' }, comesBack, 'new'],
  ['was canceled', { ...underKey, ending: 'canceled' }, comesBack, 'new'],
  ['was rejected', { ...underKey, ending: 'rejected' }, comesBack, 'new'],
  ['was told elsewhere meanwhile', { ...underKey, ending: 'told' }, comesBack, 'tell'],
  ['was told elsewhere, and is tried again', { ...sent, ending: 'told' }, pressesAgain, 'tell'],
  ['is known to the customer', { ...underKey, ending: 'told' }, hasHeard, 'new'],
])('an earlier try that %s', (_, earlier, next, verdict) => {
  expect(judgeEarlierTry(earlier, next)).toBe(verdict);
});

const wasMade: Doubt = { ...sent, ending: 'made' };
const other: Next = { ...pressesAgain, amount: 30 };

test.each<[Parameters<typeof judgeEarlierTry>[2], Doubt, Next, Verdict]>([
  ['made', sent, pressesAgain, 'made'],
  ['made', sent, comesBack, 'tell'],
  ['made', sent, other, 'tell'],
  ['waiting', underKey, pressesAgain, 'made'],
  ['waiting', underKey, comesBack, 'tell'],
  ['not seen', sent, pressesAgain, 'wait'],
  ['unknown', sent, comesBack, 'wait'],
  ['not seen', { ...underKey, ...long }, comesBack, 'ask again'],
  ['unknown', { ...underKey, ending: 'waiting' }, comesBack, 'ask again'],
  ['never made', sent, comesBack, 'new'],
  ['canceled', underKey, pressesAgain, 'new'],
  ['rejected', underKey, pressesAgain, 'new'],
  // One that was there before, and isn't any more, was taken back.
  ['not seen', wasMade, pressesAgain, 'new'],
  ['canceled', wasMade, comesBack, 'new'],
  ['unknown', wasMade, pressesAgain, 'made'],
  ['made', wasMade, comesBack, 'tell'],
])('once the accounts were looked at: %s, %#', (seen, earlier, next, verdict) => {
  expect(judgeEarlierTry(earlier, next, seen)).toBe(verdict);
});
