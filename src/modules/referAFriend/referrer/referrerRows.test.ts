import type { ReferralInvitation } from '@/domain/referAFriend/endpoints';
import { getStatusText, splitContactName } from './ReferrerInvitedCell';

const invitation = (more: Partial<ReferralInvitation>): ReferralInvitation => ({
  name: 'Bo',
  phone_numbers: [],
  rewards_status: 'INVITED',
  ...more,
});

test.each<[Partial<ReferralInvitation>, string | undefined]>([
  [{ rewards_status: 'JOINED', joined_at: '2024-03-01' }, 'Joined Mar 1, 2024'],
  [{ rewards_status: 'JOINED' }, 'Joined'],
  [{ rewards_status: 'EARNED', points_earned: 12_500 }, 'You earned 12,500 points'],
  [{ rewards_status: 'EARNED' }, 'You earned 0 points'],
  [{ rewards_status: 'BANNED' as never }, undefined],
])('%j', (more, text) => {
  expect(getStatusText(invitation(more))).toBe(text);
});

test('only the first word of a name is the first name', () => {
  expect(splitContactName('Bo')).toEqual(['Bo', '']);
  expect(splitContactName('Marcus Bell Jr.')).toEqual(['Marcus', 'Bell Jr.']);
});
