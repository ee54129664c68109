/*
 * Covers which wording of a detail wins and how the end of a bonus is put into words.
 */
import type { BonusDetail } from '@/domain/points/endpoints';
import { getDetailContent, getPointsBonusExpirationText } from './bonusDetails';

const detail = (alternates: Partial<BonusDetail> = {}): BonusDetail => ({
  title: 'Redeem',
  content: ['for all'],
  ...alternates,
});
const all = detail({
  content_vantu_cash_alternate: ['with an account'],
  content_ecom_alternate: ['in a checkout'],
});

// The first row sets both flags and so fixes the order: the account's words come before the
// checkout's. The last has no alternates and falls back.
test.each([
  [all, { hasChecking: true, isEcom: true }, 'with an account'],
  [all, { hasChecking: false, isEcom: true }, 'in a checkout'],
  [all, { hasChecking: false, isEcom: false }, 'for all'],
  [detail(), { hasChecking: true, isEcom: true }, 'for all'],
])('a detail has its own words for some customers (%#)', (item, reader, expected) => {
  expect(getDetailContent(item, reader)).toEqual([expected]);
});

// Months count from 0. The dates are local, so the rows hold in any time zone, and two minutes
// across midnight turn today into tomorrow.
test.each([
  [new Date(2026, 0, 30, 23, 59), 'Ends today'],
  [new Date(2026, 0, 31, 0, 1), 'Ends tomorrow'],
  [new Date(2026, 1, 1, 12), 'Ends February 1'],
])('a bonus until %s says "%s" on January 30', (end, text) => {
  jest.useFakeTimers({ now: new Date(2026, 0, 30, 12) });
  expect(getPointsBonusExpirationText(end.toISOString())).toBe(text);
});
