import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { questionsUpToNext } from './useInAppOnboardBankingNavigation';

const address = { address1: '1 Elm St', city: 'Springdale', state: 'AR', postal_code: '72764' };
const name = { first_name: 'Wendy', last_name: 'Lim' };
const contact = { email: 'wendy@example.com', address, mailing_address: address };
const identity = { dob: '1990-05-17', ssn: '123454321' };

const applicationOf = (person: object, fields: object = {}) =>
  ({ status: 'APPLICATION_STARTED', people: [person], ...fields }) as OnboardingApplication;

test.each([
  ['nothing', {}, ['Name']],
  ['one of two names', { first_name: 'Wendy', ...contact, ...identity }, ['Name']],
  ['the name', name, ['Name', 'ContactInfo']],
  ['all but who they are', { ...name, ...contact }, ['Name', 'ContactInfo', 'Identity']],
  ['everything', { ...name, ...contact, ...identity }, ['Name', 'ContactInfo', 'Identity']],
])('whoever has given %s goes on at the last of these pages', (_, person, pages) => {
  expect(questionsUpToNext(applicationOf(person))).toEqual(
    pages.map((page) => `InAppOnboardBanking${page}`),
  );
});

test('an application that waits for its terms wasn’t sent', () => {
  const answers = { ...name, ...contact, ...identity };
  const status = 'APPLICATION_TCS_REQUIRED';
  expect(questionsUpToNext(applicationOf(answers, { status }))).toHaveLength(3);
});

test('of an application that was submitted no question is asked again', () => {
  const answers = { ...name, ...contact, ...identity };
  const status = 'APPLICATION_VERIFY_PII_REQUIRED';
  expect(questionsUpToNext(applicationOf(answers, { status }))).toBeUndefined();
});
