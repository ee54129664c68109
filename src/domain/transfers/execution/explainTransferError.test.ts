import { explainTransferError } from './explainTransferError';
import { LostReplyError } from './lostReplies';
import { OfflineError } from './makeOnce';

const refuse = (status: number, type: string) => ({ status, data: { type } });

test.each([
  [refuse(422, 'TRANSFER_DECLINED'), 'Your money hasn’t moved'],
  [refuse(408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR'), 'No money left your account'],
  [refuse(402, 'INSUFFICIENT_FUNDS'), 'It wasn’t charged'],
  [refuse(402, 'CHECKOUT_NETWORK_DECLINE'), 'It wasn’t charged'],
  [refuse(400, 'SAME_POCKET'), 'Your money hasn’t moved'],
  [new OfflineError(), 'Your money hasn’t moved'],
  [new LostReplyError(true), 'We can’t see your transfer yet'],
  [new LostReplyError(false), 'We can’t tell yet if your money moved'],
])('%j: the customer reads "%s"', (error, expected) => {
  const { headerText, subheaderText } = explainTransferError(error);
  expect(`${headerText}. ${subheaderText}`).toContain(expected);
});
