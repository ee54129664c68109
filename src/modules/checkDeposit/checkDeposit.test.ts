/*
 * Tests the rules of check deposits that need no screen: when a form may be handed in, which
 * header a processed state leads to, and how limits are worded.
 */
import type { ProcessedState } from '@/domain/checkDeposit/endpoints';
import { toPendingCheckDeposit } from '@/domain/checkDeposit/PendingCheckDeposit';
import { runRDCTransferRules } from '@/domain/checkDeposit/rdcRules';
import { getLimitsData } from './info/infoItems';
import { describeVerdict } from './review/describeVerdict';

/**
 * Passes exactly at the limit, 100 of 100. Each row below changes at most one field of it, so a
 * refusal can be traced to that field.
 */
const complete = {
  transferAmount: 100,
  currentTransferLimit: 100,
  frontCheckImg: 'F',
  backCheckImg: 'B',
  toAccountId: 'checking',
  errorText: 'Too much',
};

// The error text belongs to amounts over the limit, such as 100.01 of 100, or 100 of 0. A form
// that is merely incomplete is refused without a text.
test.each([
  ['all of the limit', {}, true, undefined],
  ['a cent more', { transferAmount: 100.01 }, false, 'Too much'],
  ['nothing', { transferAmount: 0 }, false, undefined],
  ['no back', { backCheckImg: undefined }, false, undefined],
  ['no account', { toAccountId: undefined }, false, undefined],
  ['no session yet', { currentTransferLimit: 0 }, false, 'Too much'],
])('whether a check may be deposited: %s', (_, changes, allow, limitErrorText) => {
  expect(runRDCTransferRules({ ...complete, ...changes })).toEqual({ allow, limitErrorText });
});

test.each<[string, RegExp]>([
  ['PROCESSED_OK', /on its way/],
  ['PROCESSED_NEEDS_REVIEW', /looking at/],
  ['PROCESSED_REJECTED', /wasn’t deposited/],
  // Called refused, it would be deposited again.
  ['UNPROCESSED', /looking at/],
  ['SOMETHING_NEW', /looking at/],
])('the verdict %s', (state, header) => {
  // The cast lets in states that the type doesn't know. The reply holds nothing but the state, so
  // the defaults for amount and risk factors are tested too.
  const deposit = toPendingCheckDeposit('batch', { processed_state: state as ProcessedState });
  expect(deposit).toMatchObject({ depositAmount: 0, riskFactors: [] });
  expect(describeVerdict(deposit).header).toMatch(header);
});

// The cast passes a kind unknown to the type, which must get the general "Deposit limit" wording
// rather than drop out of the list.
test('limits are listed in the bank’s order, also one of a new kind', () => {
  expect(
    getLimitsData([
      { type: 'Weekly', current: 2500 },
      { type: 'BusinessDaily', current: 1000 },
      { type: 'Yearly' as 'Weekly', current: 9000 },
    ]).map(({ label }) => label),
  ).toEqual(['Weekly limit: $2,500.00', 'Daily limit: $1,000.00', 'Deposit limit: $9,000.00']);
});
