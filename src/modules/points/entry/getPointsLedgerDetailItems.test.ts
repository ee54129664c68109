/*
 * Checks which detail rows an entry yields, and in which order, for several combinations of entry
 * type and display values. It also checks whether the posted date carries a time.
 */
import type { PointsEntryType, PointsLedgerEntry } from '@/domain/points/endpoints';
import { getPointsLedgerDetailItems } from './getPointsLedgerDetailItems';

const DATES = { event_date: '2026-05-04T15:30:00.000Z', posted_date: '2026-05-05T15:30:00.000Z' };
const ACCOUNTS = { origin_account: 'Market', destination_account: 'Tamlo points' };

// The last case has both dates but expects one row, since the `OSTRANE` subchannel drops the
// transaction date.
test.each<[PointsEntryType, PointsLedgerEntry['client_display'], string[]]>([
  ['EARN', {}, []],
  [
    'EARN',
    { ...ACCOUNTS, ...DATES, description: 'Purchase' },
    ['from', 'to', 'type', 'transaction-date', 'posted-date'],
  ],
  ['REDEEM', { ...ACCOUNTS, description: 'Redeemed' }, ['from', 'to']],
  ['EARN', { ...DATES, subchannel: 'OSTRANE' }, ['posted-date']],
])('an entry of type %s with %j lists %j', (entry_type, client_display, rows) => {
  const items = getPointsLedgerDetailItems({
    entry_id: 'entry',
    source_event_id: 'event',
    entry_amount: 10,
    created_ts: DATES.posted_date,
    entry_type,
    client_display,
  });
  expect(items.map(({ testID }) => testID)).toEqual(
    rows.map((row) => `transaction-details-${row}`),
  );
  // A day that the issuer has booked would have a time that nobody knows.
  const posted = items.find(({ testID }) => testID.endsWith('posted-date'))?.subtitle ?? '';
  // A colon stands for a time of day. Only the case with five rows has a posted date with a time.
  // The cases with none and two rows have no posted date and fall back to an empty text, and the
  // last one shows a day alone.
  expect(posted.includes(':')).toBe(rows.length === 5);
});
