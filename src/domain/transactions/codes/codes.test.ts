import {
  mapLifetimeRewardTrnDescription,
  mapTrnCodeToLifetimeRewardCategory,
} from '../rewardCodes';
import { isAutopayTransactionType, isLoanFailedTransactionType } from '../transactionKinds';
import { TRN_CODE } from '../trnCodes';

test.each([
  ['6000', 'cashback'],
  ['5555', 'cashback'],
  ['490', 'cashback'],
  ['450', 'interests'],
  ['2000', 'roundups'],
  ['019', undefined],
  ['', undefined],
])('the code "%s" counts as %s', (code, category) => {
  expect(mapTrnCodeToLifetimeRewardCategory(code)).toBe(category);
});

test('cash back of every kind has one name, other rewards keep theirs', () => {
  const describe = (trnCode: string) =>
    mapLifetimeRewardTrnDescription({ trnCode, description: 'Interest for May' });
  expect([describe('490'), describe('450')]).toEqual(['Cash back', 'Interest for May']);
});

test('each kind of transaction has a code of its own', () => {
  const codes = Object.values(TRN_CODE);
  expect(new Set(codes).size).toBe(codes.length);
});

test('a payment that failed by itself is told from one that the customer made', () => {
  const kinds = ['FAILED_AUTOPAY_PAYMENT', 'FAILED_PAYMENT'];
  expect(kinds.map(isLoanFailedTransactionType)).toEqual([true, true]);
  expect(kinds.map(isAutopayTransactionType)).toEqual([true, false]);
});
