import { explainTransferError } from './explainTransferError';
import { LostReplyError } from './lostReplies';

const refuse = (status: number, type: string) => ({ status, data: { type } });

test.each([
  [refuse(422, 'TRANSFER_DECLINED'), 'Your money hasn’t moved'],
  [refuse(408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR'), 'No money left your account'],
  [refuse(402, 'INSUFFICIENT_FUNDS'), 'It wasn’t charged'],
  [refuse(402, 'CHECKOUT_NETWORK_DECLINE'), 'It wasn’t charged'],
  [refuse(400, 'SAME_POCKET'), 'Your money hasn’t moved'],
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
