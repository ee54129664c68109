import { getConfirmationMessages, readDueDate } from './autopayMessages';

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 5, 12, 9) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2025-06-12', '12th', false],
  ['2025-06-11', '11th', true],
  [undefined, undefined, false],
  ['soon', undefined, false],
])('a payment due %s was due already: %3$s', (dueDate, day, isAfterDueDate) => {
  expect(readDueDate(dueDate)).toEqual({ ...(day && { day }), isAfterDueDate });
});

test.each([
  ['enroll', true, 'Autopay is on', /minimum due on the 11th.*starts next month/],
  ['update', true, 'Your autopay is updated', /minimum due on the 11th of each month\.$/],
  ['off', true, 'Turn off autopay?', /by the 11th/],
] as const)(
  'what "%s" says of a month that is late',
  (operationType, isAfterDueDate, title, body) => {
    const message = getConfirmationMessages({
      day: '11th',
      isAfterDueDate,
      operationType,
      balanceType: 'MINIMUM_DUE',
    });
    expect(message).toEqual({ title, body: expect.stringMatching(body) });
  },
);
