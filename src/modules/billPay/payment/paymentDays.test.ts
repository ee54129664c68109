import type { Biller } from '@/domain/billPay/endpoints';
import { getArrivalDay, toDay, toPaymentDate } from './paymentDays';

test.each([
  [new Date(2027, 1, 18), 'Mon, Feb 22'],
  [new Date(2027, 1, 20), 'Tue, Feb 23'],
])('no bill gets there on a weekend: paid on %s, it does on %s', (day, arrival) => {
  expect(getArrivalDay({ delivery_days: 2 } as Biller, toPaymentDate(day))).toBe(arrival);
});

test('a bill leaves on the day that was picked, also for who lives an hour east of the bank', () => {
  const inNewYork = toPaymentDate(new Date(2027, 1, 15));
  expect(toDay(inNewYork.replace('-05:00', '-04:00'))).toBe('Mon, Feb 15');
});
