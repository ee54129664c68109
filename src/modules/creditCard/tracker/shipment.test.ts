import type { CreditCardShippingStatus } from '@/domain/creditCard/endpoints';
import { formatTrackerDate, getTrackerTimelineItems } from './shipment';

const shipment = (shipment_status: CreditCardShippingStatus['shipment_status']) => ({
  shipment_status,
  open_date: '2025-03-03T23:30:00Z',
  shipment_date: '2025-03-06',
  delivery_date: '2025-03-11T00:00:00Z',
});

test.each([
  [undefined, [false, false, false], [undefined, undefined, undefined]],
  [
    shipment('ORDERED'),
    [true, false, false],
    ['Mon, Mar 3', 'Around Thu, Mar 6', 'Around Tue, Mar 11'],
  ],
  [shipment('SHIPPED'), [true, true, false], ['Mon, Mar 3', 'Thu, Mar 6', 'Around Tue, Mar 11']],
  [shipment('ARRIVED'), [true, true, true], ['Mon, Mar 3', 'Thu, Mar 6', 'Around Tue, Mar 11']],
])('%j counts only the steps that the back end tells of', (record, done, dates) => {
  const steps = getTrackerTimelineItems(record);
  expect(steps.map(({ isPending }) => !isPending)).toEqual(done);
  expect(steps.map(({ icon }) => icon !== undefined)).toEqual(done);
  expect(steps.map(({ subheader }) => subheader || undefined)).toEqual(dates);
});

test('a missing or unreadable date is no date', () => {
  expect([undefined, '', 'soon'].map((text) => formatTrackerDate(text))).toEqual(['', '', '']);
});
