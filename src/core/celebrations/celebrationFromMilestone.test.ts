import {
  formatCelebrationButtonForAnalytics,
  mapConfettiType,
  mapProductType,
} from './celebrationFromMilestone';

test('looks are found by the exact name', () => {
  expect([mapConfettiType('Red'), mapConfettiType('red'), mapConfettiType()]).toEqual([
    'red',
    'azure',
    'azure',
  ]);
  expect([mapProductType('VantuPosLoan'), mapProductType('toString')]).toEqual(['Loans', 'Brand']);
  expect(formatCelebrationButtonForAnalytics(' Turn on  autopay ')).toBe('Turnonautopay');
});
