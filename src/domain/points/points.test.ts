import { getPointsPillValue, getPointsText } from './pointsTexts';
import { geBoostTierValue, getDollarToPoints, getRedeemPointsRulesTextError } from './pointsValue';

test.each([
  ['a whole amount', 2500, 5, undefined],
  ['less than 25 points', 2500, 0.1, 'Redeem at least $0.25, which is 25 points'],
  ['too little of too few', 5, 0.1, 'Redeem at least $0.25, which is 25 points'],
  ['more than there is', 2500, 999, 'Your points are worth $25.00'],
  ['all there is', 820, 8.2, undefined],
  ['a cent of which only a part is earned', 819.6, 8.2, 'Your points are worth $8.19'],
])('%s: %d points for $%d', (_, balance, dollars, error) => {
  expect(getRedeemPointsRulesTextError(balance, dollars)).toBe(error);
});

test('points are whole where the machine’s dollars aren’t exact', () => {
  expect([8.2, 1.005, 0.29, 25].map(getDollarToPoints)).toEqual([820, 101, 29, 2500]);
});

test.each([
  [0, '+0 points'],
  [1234.4, '+1,234 points'],
  [-500, '-500 points'],
])('an entry of %d reads %s', (points, text) => {
  expect(getPointsText(points)).toBe(text);
});

test.each([
  [undefined, '0 points'],
  [999_999, '999,999 points'],
  [1_000_000, '1M points'],
  [1_999_999, '1.9M points'],
])('a balance of %s reads %s', (points, text) => {
  expect(getPointsPillValue(points)).toBe(text);
});

test('a boost has added what lies above the points without it', () => {
  expect(geBoostTierValue({ entry_amount: 90 }, 2)).toBe(45);
  expect(geBoostTierValue({ entry_amount: 90 }, 1)).toBe(0);
});
