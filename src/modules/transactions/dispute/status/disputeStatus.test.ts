import { canBeDisputed } from '@/domain/disputes/canBeDisputed';
import type { DisputeEventType, DisputeStatus } from '@/domain/disputes/endpoints';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { describeStatus, describeTimeline } from './describeDispute';

test.each([
  [{}, true],
  [{ source_type: 'VIRTUAL_CARD' }, true],
  [{ source_type: 'POCKET_TRANSFER' }, false],
  [{ type: 'PendingTransaction' }, false],
  [{ is_debit: false }, false],
  [{ is_disputed: true }, false],
])('a card’s charge with %j can be disputed: %s', (change, expected) => {
  const charge = { source_type: 'PHYSICAL_CARD', type: 'PostedTransaction', is_debit: true };
  expect(canBeDisputed({ ...charge, ...change } as BankingTransactionDetails)).toBe(expected);
});

test('what a newer back end tells of a dispute breaks nothing', () => {
  const date = '2026-03-01T12:00:00Z';
  const dispute = { claim_id: 'D-1', trn_id: '1', amount: 5, status: 'APPEALED' as DisputeStatus };
  expect(describeStatus(dispute).title).toBe('We’re looking into it');
  const events = ['APPEALED', 'LOST'].map((type) => ({ type: type as DisputeEventType, date }));
  expect(describeTimeline({ events }).map(({ header }) => header)).toEqual([
    'Closed without a refund',
  ]);
});
