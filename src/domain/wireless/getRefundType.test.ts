import type { WirelessSubscription } from './endpoints';
import { getRefundType } from './getRefundType';

const INSTALLED = '2026-03-01T12:00:00Z';
const declined = { status: 'declined' } as const;

test.each<[Partial<WirelessSubscription> | undefined, string]>([
  [undefined, 'none'],
  [{ status: 'pending', porting: declined }, 'porting'],
  [{ status: 'initiated', porting: { status: 'informationRequired' } }, 'porting'],
  [{ status: 'pending', porting: { status: 'requested' } }, 'none'],
  [{ status: 'active', porting: declined }, 'sim'],
  [{ status: 'active', porting: declined, sim_installed_at: INSTALLED }, 'none'],
  [{ status: 'ended', sim_installed_at: null }, 'sim'],
  [{ status: 'restricted' }, 'none'],
])('the refund for %j is %s', (subscription, expected) => {
  expect(getRefundType(subscription as WirelessSubscription | undefined)).toBe(expected);
});
