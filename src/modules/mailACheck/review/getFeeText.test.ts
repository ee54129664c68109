import { getFeeText } from './getFeeText';

const fee_waived_until_date = '2026-03-09';

test.each([
  [{ eligible: true, outcome: { value: 1.5 }, fee_waived_until_date }, '$1.50'],
  [{ eligible: false, fee_waived_until_date }, 'Free until 03/09/26'],
  [{ eligible: false }, 'Free'],
  [undefined, 'Free'],
])('%j reads "%s"', (fee, text) => {
  expect(getFeeText(fee)).toBe(text);
});
