/*
 * Runs the timeline over transfers in different states and compares each step after the first as
 * one line of status, title and body.
 */
import type { GlobalTransferDetails } from './endpoints';
import { makeGlobalTransferTransactionTimeline } from './makeGlobalTransferTransactionTimeline';

const date = '2020-03-02T17:00:00Z';
const toBank = { service_option_code: 'BANK_DEPOSIT', service_option_routing_name: 'Banco Azul' };
/**
 * At 17:00 UTC it is still March 4 from UTC-12 to UTC+6, so the expected day holds in those zones.
 */
const status_updated_at = '2020-03-04T17:00:00Z';

// The first case is midnight in UTC, still March 4 in the Americas, yet March 5 is expected. The
// date "soon" can't be read and must leave the body empty.
test.each<[Omit<GlobalTransferDetails, 'reference_number'>, string[]]>([
  [
    { ...toBank, status: 'STARTED', expected_delivery_date: '2020-03-05T00:00:00Z' },
    ['PENDING On its way: Banco Azul', 'PENDING Delivered: Expected by Thursday, March 5, 2020'],
  ],
  [
    { ...toBank, status: 'PENDING', expected_delivery_date: 'soon' },
    ['COMPLETED On its way: Banco Azul', 'PENDING Delivered: '],
  ],
  [
    { ...toBank, status: 'COMPLETED', status_updated_at },
    [
      'COMPLETED On its way: Banco Azul',
      'COMPLETED Delivered: Arrived on Wednesday, March 4, 2020',
    ],
  ],
  [{ ...toBank, status: 'CANCELED', status_updated_at }, ['CANCELED Canceled: March 4, 2020']],
  [
    { service_option_code: 'WILL_CALL', status: 'PENDING' },
    ['COMPLETED Ready for pickup: At any Remvira location', 'PENDING Picked up: '],
  ],
])('the steps after sending %j', (details, expected) => {
  // The first step is skipped, as it doesn't depend on the details.
  const [, ...steps] = makeGlobalTransferTransactionTimeline({
    date,
    global_transfer_details: { reference_number: '1', ...details },
  });
  expect(steps.map(({ status, title, body = '' }) => `${status} ${title}: ${body}`)).toEqual(
    expected,
  );
});

test('a transfer of which nothing more is known has no steps', () => {
  expect(makeGlobalTransferTransactionTimeline({ date })).toEqual([]);
});
