/*
 * Checks getPointsEarned with rows that each change one thing about a 10 dollar purchase under a
 * bonus of 500 points.
 */
import type { WalletWelcomeBonus } from './endpoints';
import { getPointsEarned } from './welcomeBonusEarned';

const bonus: WalletWelcomeBonus = {
  campaign_id: 'bonus',
  title: '',
  subtitle: '',
  logo_url: '',
  end_time_utc: '',
  spend_threshold: 10,
  payout_details: { amount: 500 },
};

// The threshold itself counts: 10 earns 500, 9.99 nothing. The ended row needs getTrueTime() to be
// past its end.
test.each([
  ['at the threshold', bonus, 10, 500],
  ['below it', bonus, 9.99, undefined],
  ['once it has ended', { ...bonus, end_time_utc: '2026-01-01T00:00:00Z' }, 10, undefined],
  ['without a bonus', undefined, 10, undefined],
  ['for a bonus that names no threshold', { ...bonus, spend_threshold: undefined }, 10, undefined],
])('a purchase %s earns what it should', (_, offered, dollars, points) => {
  expect(getPointsEarned(offered, dollars)).toBe(points);
});
