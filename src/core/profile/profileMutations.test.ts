/*
 * Dispatches profile edits against a real store with a stubbed `fetch`, and checks what the two
 * cached copies of the profile hold before and after the reply. The copies are filled by hand, so
 * no test has to load them first. The stub keeps a request open in `waiting` until `reply` answers
 * it, which lets a test look at the copies in between. The last test only reads: it checks the age
 * rule against a fixed clock.
 */
import { vantuApi } from '@/core/api/families/vantuApi';
import { type AppStore, createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { profileMutations } from './profileMutations';
import {
  getProfileUserOnboardingQuerySelect,
  getProfileUserSelect,
  profileQueries,
} from './profileQueries';
import { selectIsTamloUserOverEighteen } from './selectIsTamloUserOverEighteen';
import type { ProfileUser } from './types';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const profile: ProfileUser = {
  first_name: 'Ana',
  last_name: 'Ruiz',
  email: 'ana@tamlo.example',
  phone_number: '+15015550100',
  last_four_ssn: '0000',
  pii_update_status: 'OPEN',
};

const waiting: ((reply: Response) => void)[] = [];
/**
 * `splice(0)` empties the list as it hands it over, so a request is answered once and a later call
 * reaches only requests made since.
 */
const reply = (status: number) => {
  for (const answer of waiting.splice(0)) answer(new Response('', { status }));
};
let sent: Request | undefined;
beforeEach(() => {
  sent = undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    sent = request as Request;
    return new Promise((resolve) => void waiting.push(resolve));
  });
});

type Copy = 'getProfileUser' | 'getProfileUserOnboarding';

let store: AppStore;
const readsToEnd = () => Promise.all(store.dispatch(vantuApi.util.getRunningQueriesThunk()));
// The reply has to come first: a read still held by the stub would never settle, and `readsToEnd`
// would hang.
afterEach(async () => {
  reply(200);
  await readsToEnd();
  store.dispatch(customerLeft());
});

async function storeWith(...copies: Copy[]) {
  store = createStore();
  for (const copy of copies) {
    await store.dispatch(profileQueries.util.upsertQueryData(copy, undefined, profile));
  }
  // The onboarding copy comes first, then the account copy; one that was never filled is
  // undefined.
  const copiesHeld = () => [
    getProfileUserOnboardingQuerySelect(store.getState()),
    getProfileUserSelect(store.getState()),
  ];
  return { copiesHeld };
}

/**
 * The request goes out some time after the dispatch, so this polls for it. It also uses up the
 * body, so it works once for each request.
 */
const requestSent = async () => {
  while (!sent) await new Promise((resolve) => setTimeout(resolve));
  return sent.json();
};

const { updateProfileUserOnboardingName, updateProfileUserOnboardingSSN } =
  profileMutations.endpoints;

test.each([
  [200, 'María'],
  [500, 'Ana'],
])('a new name shows at once, and after a reply of %d it is %s', async (status, name) => {
  const { copiesHeld } = await storeWith('getProfileUser', 'getProfileUserOnboarding');
  const request = store.dispatch(
    updateProfileUserOnboardingName.initiate({ firstName: 'María', lastName: 'Ruiz' }),
  );
  // Nothing has been awaited since the dispatch, so this is the edit as written before any reply.
  expect(copiesHeld().map((copy) => copy?.first_name)).toEqual(['María', 'María']);

  expect(await requestSent()).toEqual({ first_name: 'María', last_name: 'Ruiz' });
  reply(status);
  await request;
  // A read started by the failure stays open in `waiting`, so after a 500 the name Ana comes from
  // the undo.
  expect(copiesHeld()).toEqual([
    { ...profile, first_name: name },
    { ...profile, first_name: name },
  ]);
});

test('a change that was saved although its reply was lost comes back', async () => {
  const { copiesHeld } = await storeWith('getProfileUser');
  const saved = { ...profile, first_name: 'María' };
  jest.mocked(fetch).mockImplementation(async (request) => {
    if ((request as Request).method === 'PATCH') throw new TypeError('Failed to fetch');
    return Response.json(saved);
  });
  const name = { firstName: 'María', lastName: 'Ruiz' };
  await store.dispatch(updateProfileUserOnboardingName.initiate(name));
  await readsToEnd();
  // The undo first brings Ana back, then the fresh read brings María. The onboarding copy had
  // nothing to undo, so it isn't read.
  expect(copiesHeld()).toEqual([undefined, saved]);
});

test('of a whole tax id only the last four digits are kept', async () => {
  const { copiesHeld } = await storeWith('getProfileUserOnboarding');
  void store.dispatch(updateProfileUserOnboardingSSN.initiate({ ssn: '123-45-6789' }));
  expect(copiesHeld()).toEqual([{ ...profile, last_four_ssn: '6789' }, undefined]);
  expect(await requestSent()).toEqual({ ssn: '123-45-6789' });
});

// On that day someone born on 2008-06-01 turns 18 and counts; one day later is still 17. No date
// of birth counts as not over eighteen.
test.each([
  ['2008-05-31', true],
  ['2008-06-01', true],
  ['2008-06-02', false],
  [undefined, false],
])('born %s, over eighteen on 1 June 2026: %s', async (dob, expected) => {
  // Without an offset, noon is local time, as is the parsed date of birth, so the time zone
  // doesn't shift the day.
  jest.useFakeTimers({ now: new Date('2026-06-01T12:00:00'), doNotFake: ['setTimeout'] });
  await storeWith();
  await store.dispatch(
    profileQueries.util.upsertQueryData('getProfileUser', undefined, { ...profile, dob }),
  );
  expect(selectIsTamloUserOverEighteen(store.getState())).toBe(expected);
  jest.useRealTimers();
});
