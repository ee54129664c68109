import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type {
  ApplicationStatus,
  OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { createStore } from '@/core/store/createStore';
import { useSubmitBankingApplication } from './useSubmitBankingApplication';
import { useUpdateContactInfo, useUpdatePersonAddresses } from './useUpdateContactInfo';
import { useUpdateIdentityInfo } from './useUpdateIdentityInfo';
import { useUpdateNameIfNeeded } from './useUpdateNameIfNeeded';
import { useUpdateReviewPersonalInfo } from './useUpdateReviewPersonalInfo';
import { useVerifyPIIAndResubmit } from './useVerifyPIIAndResubmit';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const place = { city: 'Springdale', state: 'AR' };
const maple = { addressLine1: '218 Maple St', ...place, postalCode: '72764' };
const oak = { ...maple, addressLine1: '7 Oak Ave' };
const onFile = { address1: ' 218 MAPLE St', ...place, postal_code: '72764', country_code: 'USA' };

const person = {
  person_id: 'p1',
  user_id: 'u1',
  first_name: 'Wendy',
  last_name: 'Lim',
  ssn: '123454321',
  dob: '1990-01-31',
  address: onFile,
  mailing_address: onFile,
};
const started: OnboardingApplication = {
  application_id: 'a1',
  status: 'APPLICATION_STARTED',
  people: [person],
  last_updated: '2026-01-31T12:00:00Z',
};
const reviewed = {
  firstName: 'Wendy',
  lastName: 'Lim',
  ssnOrItin: '123-45-4321',
  dateOfBirth: '01/31/1990',
  homeAddress: maple,
};

const CLOSED = { type: 'APPLICATION_CLOSED' };

type Case = {
  application?: OnboardingApplication;
  profile?: { pii_update_status?: 'OPEN' | 'RESTRICTED' };
  /** What the back end answers to a request, in place of doing it. */
  refusals?: Record<string, number>;
  /** What it does without the app hearing of it. */
  lostReply?: string;
  /** Commands are answered without a body. */
  emptyReply?: boolean;
  /** How a submitted application shows at each reading. */
  shown?: ApplicationStatus[];
};

/** Calls a writer against a back end that takes what it is sent, and tells what that was. */
async function write<Answer>(
  useWriter: () => (answer: Answer & { application?: OnboardingApplication }) => Promise<unknown>,
  answer: Answer,
  {
    application = started,
    profile = { pii_update_status: 'OPEN' },
    refusals = {},
    lostReply,
    emptyReply,
    shown = [],
  }: Case = {},
) {
  const sent: string[] = [];
  let held = application;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request;
    if (method === 'GET') {
      if (sent.includes('SUBMIT_APPLICATION'))
        held = { ...held, status: shown.shift() ?? held.status };
      return Response.json(url.includes('/profile/') ? profile : held);
    }
    const { command_name, ...fields } = await (input as Request).json();
    const name = command_name ?? `PROFILE ${url.split('/').at(-1)}`;
    sent.push(name);
    const status = refusals[name];
    if (status) return Response.json(status === 409 ? CLOSED : {}, { status });
    held = take(held, name, fields);
    if (name === lostReply) throw new TypeError('Network request failed');
    return emptyReply ? new Response() : Response.json({});
  });
  const { result } = await renderHook(useWriter, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={createStore()}>{children}</Provider>
    ),
  });
  let outcome: unknown;
  await act(async () => {
    void result.current({ ...answer, application }).then(
      () => {
        outcome = 'saved';
      },
      (error) => {
        outcome = error.message ?? error.status;
      },
    );
  });
  await waitFor(() => expect(outcome).toBeDefined(), { timeout: 10_000 });
  return { sent, outcome, application: held };
}

function take(held: OnboardingApplication, command: string, fields: object): OnboardingApplication {
  if (command === 'SUBMIT_APPLICATION') return { ...held, status: 'APPLICATION_DENIED' };
  const changes: Record<string, object> = {
    UPDATE_HOME_ADDRESS: { address: fields },
    UPDATE_MAILING_ADDRESS: { mailing_address: fields },
  };
  const change = changes[command] ?? (command.startsWith('UPDATE') ? fields : {});
  return { ...held, people: held.people.map((each) => ({ ...each, ...change })) };
}

const contact = { email: 'wendy@example.com', homeAddress: oak };
const CONTACT_WRITES = [
  'PROFILE email',
  'UPDATE_PERSON_EMAIL',
  'UPDATE_HOME_ADDRESS',
  'UPDATE_MAILING_ADDRESS',
];

test('contact details are written one after the other, and post goes home unless it is told otherwise', async () => {
  const saved = await write(useUpdateContactInfo, contact);
  expect(saved).toMatchObject({ outcome: 'saved', sent: CONTACT_WRITES });
  expect(saved.application.people[0]?.mailing_address).toMatchObject({ address1: '7 Oak Ave' });

  const elsewhere = await write(useUpdateContactInfo, { ...contact, mailingAddress: maple });
  expect(elsewhere.application.people[0]?.mailing_address?.address1).toBe('218 Maple St');
});

test('an application that takes no more answers is known as such by whoever saves one', async () => {
  const refusals = { UPDATE_HOME_ADDRESS: 409, UPDATE_PERSON_SSN: 409 };
  const home = await write(useUpdatePersonAddresses, { homeAddress: oak }, { refusals });
  const identity = await write(useUpdateIdentityInfo, reviewed, { refusals });
  expect([home.outcome, identity.outcome]).toEqual([409, 409]);
});

test('a write that fails is the last one', async () => {
  const refusals = { UPDATE_PERSON_EMAIL: 400 };
  expect(await write(useUpdateContactInfo, contact, { refusals })).toMatchObject({
    outcome: 400,
    sent: CONTACT_WRITES.slice(0, 2),
  });
});

test.each([
  ['the same ones', { homeAddress: maple }, []],
  ['another home', { homeAddress: oak }, ['UPDATE_HOME_ADDRESS', 'UPDATE_MAILING_ADDRESS']],
  [
    'another address for the card',
    { homeAddress: maple, sendCardToDifferentAddress: true, mailingAddress: oak },
    ['UPDATE_MAILING_ADDRESS'],
  ],
  [
    'one that the card no longer goes to',
    { homeAddress: maple, sendCardToDifferentAddress: false, mailingAddress: oak },
    [],
  ],
])('of the addresses only changes are written: %s', async (_, addresses, sent) => {
  expect(await write(useUpdatePersonAddresses, addresses)).toMatchObject({
    outcome: 'saved',
    sent,
  });
});

const identity = { ssnOrItin: '987-65-4320', dateOfBirth: '02/28/1991' };

test.each<[string, Partial<typeof identity>, Case, string, string[]]>([
  [
    'is written to the application before the profile',
    {},
    {},
    'saved',
    ['UPDATE_PERSON_SSN', 'PROFILE ssn', 'UPDATE_PERSON_DOB', 'PROFILE dob'],
  ],
  [
    'leaves out a tax id that was checked already',
    {},
    { application: { ...started, people: [{ ...person, locked_fields: ['ssn'] }] } },
    'saved',
    ['UPDATE_PERSON_DOB', 'PROFILE dob'],
  ],
  ['never takes the tax id away', { ssnOrItin: '123454321' }, {}, 'No ssn', []],
])('an identity %s', async (_, typed, circumstances, outcome, sent) => {
  const answer = { ...identity, ...typed };
  expect(await write(useUpdateIdentityInfo, answer, circumstances)).toMatchObject({
    outcome,
    sent,
  });
});

const names = { firstName: 'Wendy', lastName: 'Lin' };

test.each<[string, typeof names, Case, string[]]>([
  ['while it may change', names, {}, ['PROFILE name', 'UPDATE_PERSON_NAME']],
  ['as a whole only', { ...names, firstName: '' }, {}, []],
  [
    'where the new profile is still empty',
    names,
    { profile: {} },
    ['PROFILE name', 'UPDATE_PERSON_NAME'],
  ],
  ['not once the profile is closed', names, { profile: { pii_update_status: 'RESTRICTED' } }, []],
  ['not once it is sent', names, { application: { ...started, status: 'APPLICATION_DENIED' } }, []],
])('a name is saved %s', async (_, typed, circumstances, sent) => {
  expect(await write(useUpdateNameIfNeeded, typed, circumstances)).toMatchObject({
    outcome: 'saved',
    sent,
  });
});

test.each([
  ['nothing', {}, []],
  ['a name', { lastName: 'Lin' }, ['PROFILE name', 'UPDATE_PERSON_NAME']],
  ['the home address', { homeAddress: oak }, ['UPDATE_HOME_ADDRESS', 'UPDATE_MAILING_ADDRESS']],
])('the review saves what was corrected: %s', async (_, corrected, sent) => {
  const formData = { ...reviewed, ...corrected };
  expect(await write(useUpdateReviewPersonalInfo, { formData })).toMatchObject({
    outcome: 'saved',
    sent,
  });
});

const withTerms = {
  ...started,
  people: [{ ...person, tcs_required: [{ name: 'DEPOSIT', version: 1 }] }],
};

test.each<[string, Case, unknown, string[]]>([
  ['after its terms', {}, 'saved', ['ACCEPT_TERMS_AND_CONDITIONS', 'SUBMIT_APPLICATION']],
  [
    'not without them',
    { refusals: { ACCEPT_TERMS_AND_CONDITIONS: 400 } },
    'TC ACCEPTANCE ERROR',
    ['ACCEPT_TERMS_AND_CONDITIONS'],
  ],
  [
    'once, also where the reply is lost',
    { lostReply: 'SUBMIT_APPLICATION' },
    'saved',
    ['ACCEPT_TERMS_AND_CONDITIONS', 'SUBMIT_APPLICATION'],
  ],
  [
    'also where nothing is said of its terms',
    { emptyReply: true },
    'saved',
    ['ACCEPT_TERMS_AND_CONDITIONS', 'SUBMIT_APPLICATION'],
  ],
  ['no second time', { application: { ...withTerms, status: 'APPLICATION_DENIED' } }, 'saved', []],
])('an application is submitted %s', async (_, circumstances, outcome, sent) => {
  const application = { application: withTerms, ...circumstances };
  expect(await write(useSubmitBankingApplication, {}, application)).toMatchObject({
    outcome,
    sent,
  });
});

const PENDING = 'APPLICATION_PENDING';
const APPROVED = 'APPLICATION_APPROVED';

test.each([
  ['submitted', useSubmitBankingApplication, { application: withTerms }],
  [
    'submitted again',
    useVerifyPIIAndResubmit,
    { application: { ...started, status: 'APPLICATION_VERIFY_PII_REQUIRED' as const } },
  ],
])('an application that was %s may be pending before it is approved', async (_, use, before) => {
  const shown: ApplicationStatus[] = [PENDING, PENDING, APPROVED];
  const { application } = await write(use, { acceptedTCs: [] }, { ...before, shown });
  expect(application.status).toBe(APPROVED);
});

const ASKED = 'APPLICATION_VERIFY_PII_REQUIRED';

test.each<[string, Case, unknown]>([
  ['once, also where the reply is lost', { lostReply: 'SUBMIT_APPLICATION' }, 'saved'],
  ['until it is asked for again', { shown: [ASKED, 'APPLICATION_SUBMITTED', ASKED] }, 'saved'],
  [
    'with word of a refusal',
    { refusals: { SUBMIT_APPLICATION: 400 } },
    'Submit application mutation failed',
  ],
])('a corrected detail is sent %s', async (_, circumstances, outcome) => {
  const application: OnboardingApplication = {
    ...started,
    status: ASKED,
    step_up_data: { pii_fields: ['dob'] },
  };
  const correction = { dateOfBirth: '02/28/1991', acceptedTCs: [] };
  expect(
    await write(useVerifyPIIAndResubmit, correction, { application, ...circumstances }),
  ).toMatchObject({ outcome, sent: ['SUBMIT_ADDITIONAL_PII_STEPUP', 'SUBMIT_APPLICATION'] });
});
