import * as v from 'valibot';
import { identitySchema } from './identityRules';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T12:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['123-45-4321', '03/01/2008', undefined],
  ['123-45-4321', '03/02/2008', /at least 18 to see your credit score/],
  ['123-45-4321', '02/30/1990', /valid date/],
  ['123-45-6789', '01/31/1990', /Social Security number/],
  ['078-05-1120', '01/31/1990', /Social Security number/],
  ['777-77-7777', '01/31/1990', /Social Security number/],
  ['912-78-1234', '01/31/1990', /can’t use an ITIN/],
  ['123-45', '01/31/1990', /Social Security number/],
])('%s, born on %s', (ssnOrItin, dateOfBirth, message) => {
  const { issues } = v.safeParse(identitySchema, { ssnOrItin, dateOfBirth });
  if (message) expect(issues?.[0].message).toMatch(message);
  else expect(issues).toBeUndefined();
});
