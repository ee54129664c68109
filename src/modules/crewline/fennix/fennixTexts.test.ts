import type { FennixAdvanceEligibility } from '@/domain/crewline/endpoints';
import { transformAdvanceEligibilityResponse } from '@/domain/crewline/fennixApi';
import { getNavigationSubtitleString, getSubtitleText } from './fennixTexts';
import { fillTerms } from './fillTerms';

const eligibility = (change: Partial<FennixAdvanceEligibility>): FennixAdvanceEligibility => ({
  ...transformAdvanceEligibilityResponse(null),
  maxAdvanceablePercent: 0.5,
  payDate: '2027-01-08',
  ...change,
});

test.each([
  [{ advanceMaximum: 150, advancesRemaining: 2 }, '$150 available • 2 left'],
  [{ advanceMaximum: 150.5, unlimitedAdvances: true }, '$150.50 available'],
])('%j reads "%s"', (change, text) => {
  expect(getNavigationSubtitleString(eligibility(change))).toBe(text);
});

test.each<[Partial<FennixAdvanceEligibility>, RegExp]>([
  [{ unlimitedAdvances: true }, /^Get up to 50% .* as often as you like.* on Jan 8\.$/],
  [{ advanceInterval: 'WEEK', totalAdvancesAllowed: 1 }, /^Once a week/],
  [{ advanceInterval: 'WEEK', totalAdvancesAllowed: 3 }, /^Up to 3 times a week/],
  [{ advanceInterval: 'PAY_PERIOD', totalAdvancesAllowed: 1 }, /^Once per paycheck/],
  [{ advanceInterval: 'PAY_PERIOD', totalAdvancesAllowed: 2 }, /^Up to 2 times per paycheck/],
  [{ advanceInterval: 'DAY', payDate: '' }, /^You can get up to 50% .* on your next payday\.$/],
])('the limits of %j', (change, text) => {
  expect(getSubtitleText(eligibility(change))).toMatch(text);
});

describe('a term', () => {
  const fill = (text: string, accountNumber?: string) =>
    fillTerms(
      [
        {
          title: 'Authorization',
          text,
          url: '',
          displayType: 'LINK',
          placeholderAmount: '[AMOUNT]',
          placeholderLast4: '[LAST4]',
        },
      ],
      { amount: 75, accountNumber },
    )[0]?.text;

  test.each([
    ['Pay *now* or *later*', 'Pay **now** or **later**'],
    ['*Two\nlines*', '**Two\nlines**'],
    ['**Strong** already', '**Strong** already'],
    ['No note * at all', 'No note * at all'],
    ['[AMOUNT] and [AMOUNT] to [LAST4]', '$75 and $75 to 6789'],
  ])('%j reads %j', (text, filled) => {
    expect(fill(text, '123456789')).toBe(filled);
  });

  test('keeps the place of an account number that isn’t known', () => {
    jest.spyOn(console, 'error').mockImplementation();
    expect(fill('[AMOUNT] to [LAST4]')).toBe('$75 to [LAST4]');
  });
});
