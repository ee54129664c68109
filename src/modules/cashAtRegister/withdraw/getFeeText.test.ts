/*
 * Checks the texts for a charged, a temporarily waived, a zero and an absent fee; the first row
 * shows that a charge outranks a waiver date.
 */
import { getFeeText } from './getFeeText';

const fee_waived_until_date = '2026-03-09';

test.each([
  [{ eligible: true, outcome: { value: 2.5 }, fee_waived_until_date }, 'The fee is $2.50.'],
  [
    { eligible: true, outcome: { value: 0 }, fee_waived_until_date },
    'There’s no fee until 03/09/26.',
  ],
  [{ eligible: true, outcome: { value: 0 } }, 'There’s no fee.'],
  [undefined, 'There’s no fee.'],
])('%j reads "%s"', (fee, text) => {
  expect(getFeeText(fee, 'noFeesWithdrawCash')).toBe(text);
});
