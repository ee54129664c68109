import { toCheckTimelineItem } from './toCheckTimelineItem';

/** Still the day before on the clock of the tests. */
const complete_date = '2025-03-04T01:00:00Z';

test.each([
  ['Check Created', 'On Mar 4, 2025, for $120.00'],
  ['Check cashed', 'Paid out on March 3, 2025'],
  ['Cashed', 'On Mar 4, 2025'],
  [undefined, 'On Mar 4, 2025'],
  ['Check returned', 'The check came back to us and wasn’t cashed.'],
])('the finished step "%s" reads "%s"', (description, text) => {
  expect(toCheckTimelineItem({ description, complete_date }, '$120.00').subheader).toBe(text);
});

test('a day that comes as its midnight in UTC stays that day', () => {
  const step = { description: 'Check cashed', complete_date: '2025-03-04T00:00:00Z' };
  expect(toCheckTimelineItem(step, '').subheader).toBe('Paid out on March 4, 2025');
});

test.each([
  [{ complete_date, status_group: 'GREEN_PATH' }, 'GenericCheck', undefined],
  [{ complete_date, status_group: 'RED_PATH' }, 'GenericClose', 'accentE'],
  [{ complete_date, status_group: 'OTHER' }, 'GenericClose', undefined],
  [{ status_group: 'GREEN_PATH' }, undefined, undefined],
])('%j is marked with %s', (step, icon, wellColor) => {
  const item = toCheckTimelineItem(step, '');
  expect([item.icon, item.wellColor]).toEqual([icon, wellColor]);
});
