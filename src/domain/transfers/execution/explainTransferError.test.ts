import { noteBackEndTime } from '@/core/time/backEndTime';
import type { Doubt } from './doubts';
import { explainTransferError } from './explainTransferError';
import { LostReplyError } from './lostReplies';

const refuse = (status: number, type: string) => ({ status, data: { type } });

test.each([
  [refuse(422, 'TRANSFER_DECLINED'), 'Your money hasn’t moved'],
  [refuse(408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR'), 'No money left your account'],
  [refuse(402, 'INSUFFICIENT_FUNDS'), 'It wasn’t charged'],
  [refuse(402, 'CHECKOUT_NETWORK_DECLINE'), 'It wasn’t charged'],
  [refuse(400, 'SAME_POCKET'), 'Your money hasn’t moved'],
  [refuse(422, 'INSUFFICIENT_FUNDS'), 'Your money hasn’t moved. The account that pays'],
  [refuse(422, 'LIMIT_EXCEEDED'), 'more than you can move'],
  [refuse(409, 'SETTLEMENT_OPTION_GONE'), 'The lender has renewed'],
  [refuse(422, 'OVERPAID'), 'What you owe has changed'],
  [refuse(404, 'POCKET_NOT_FOUND'), 'closed or removed'],
  [refuse(422, 'LINKED_ACCOUNT_NOT_ACTIVE'), 'closed or removed'],
  [{ status: 'FETCH_ERROR', isNotSent: true }, 'You’re offline, so nothing was sent'],
  [new LostReplyError(true), 'We can’t see your transfer yet'],
  [new LostReplyError(false), 'We can’t tell yet if your money moved'],
])('%j: the customer reads "%s"', (error, expected) => {
  const { headerText, subheaderText } = explainTransferError(error);
  expect(`${headerText}. ${subheaderText}`).toContain(expected);
});

test('a product gives its name and its own refusals', () => {
  const words = { name: 'checkName', refusals: { INVALID_ADDRESS: 'ok' } } as const;
  const told = (error: unknown) => explainTransferError(error, words);
  expect(told(new LostReplyError(true)).headerText).toBe('We can’t see your check yet');
  expect(told(refuse(400, 'INVALID_ADDRESS'))).toMatchObject({
    headerText: 'Your money hasn’t moved',
    subheaderText: 'OK',
  });
});

test.each([
  [6, '3:07 PM'],
  [20, '3:21 PM'],
])(
  '%i minutes past three, who waits for an earlier payment reads that they may try again at %s',
  (minute, time) => {
    const at = (minutes: number, seconds = 0) =>
      new Date(2027, 0, 4, 15, minutes, seconds).getTime();
    jest.useFakeTimers({ now: at(minute) });
    // The back end's clock is an hour ahead.
    const HOUR = 60 * 60_000;
    noteBackEndTime(new Date(at(minute) + HOUR).toUTCString());
    const earlier: Doubt = {
      amount: 41.99,
      payee: 'Lucía Ortega',
      since: at(1, 20),
      lastArrival: at(6, 20) + HOUR,
      trail: { type: 'global-transfer', cents: 41_99, pocketId: 'checking', isMoneyOut: true },
    };
    expect(explainTransferError(new LostReplyError(true, earlier))).toMatchObject({
      headerText: 'This transfer wasn’t sent',
      subheaderText:
        'Your $41.99 to Lucía Ortega at 3:01 PM may have gone through. Look in your activity first. ' +
        `If it isn’t there, try this one again at ${time}.`,
    });
  },
);
