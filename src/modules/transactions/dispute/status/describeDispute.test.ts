import type { DisputeEventType, DisputeStatus } from '@/domain/disputes/endpoints';
import { describeStatus, describeTimeline } from './describeDispute';

test('what a newer back end tells of a dispute breaks nothing', () => {
  const date = '2026-03-01T12:00:00Z';
  const dispute = { claim_id: 'D-1', trn_id: '1', amount: 5, status: 'APPEALED' as DisputeStatus };
  expect(describeStatus(dispute).title).toBe('We’re looking into it');
  const events = ['APPEALED', 'LOST'].map((type) => ({ type: type as DisputeEventType, date }));
  expect(describeTimeline({ events }).map(({ header }) => header)).toEqual([
    'Closed without a refund',
  ]);
});
