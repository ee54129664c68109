/*
 * Tests the credit card application from saving answers through submitting and polling to the page
 * that follows. Hooks run against a real store while `fetch` is replaced, so what counts is which
 * requests go out, in which order, and what the hooks resolve to. Most tests go through `setUp`,
 * which builds the store and answers by method and path; `begin` then puts an application into
 * that store where a hook needs an active one.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { formatISO } from 'date-fns/formatISO';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { addToDate } from '@/core/dates/dateArithmetic';
import { PollingError } from '@/core/polling/PollingError';
import type { ProfileUser } from '@/core/profile/types';
import { createStore } from '@/core/store/createStore';
import { creditCardOnboardingApi } from './creditCardOnboardingApi';
import {
  updateActiveApplicationId,
  updateCreditCardApplicationFlow,
} from './creditCardOnboardingSlice';
import { decisionAfter } from './decisionRoutes';
import type { CreditCardApplication } from './endpoints';
import {
  useCreateApplicationIfNeeded,
  usePollPendingApplication,
} from './useCreditCardApplication';
import {
  useCreditCardUpdatePersonalInfoNonKyc,
  useCreditCardUpdateProfileInfoNonKyc,
} from './useSaveAnswers';

// Jest lifts these mocks above the imports, so the modules under test get them from the start.
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/getBlackbox', () => ({ getBlackbox: async () => 'fingerprint' }));

/**
 * The defaults describe a fresh application, so a test names only the fields it is about.
 */
const application = (fields: Partial<CreditCardApplication>): CreditCardApplication => ({
  application_id: 'app-1',
  application_flow: 'PRE_QUALIFICATION',
  state: 'STARTED',
  ...fields,
});

/**
 * An `Answer` is looked up anew for each request, so a test can change its status or body halfway
 * through.
 */
type Answer = { status?: number; body?: object };

/** Answers each request by the end of its path, and lists those that write. */
async function setUp<Hook>(useHook: () => Hook, answers: Record<string, Answer> = {}) {
  const written: string[] = [];
  const bodies: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request;
    // Keeps the last two parts of the path: one that ends in `/applications/app-1/submit` becomes
    // `app-1/submit`. Keys in `answers` put the method before that.
    const name = new URL(url).pathname.split('/').slice(-2).join('/');
    // The body of each write is parsed as JSON, so a write without one would make the replaced
    // `fetch` reject.
    if (method !== 'GET') {
      written.push(name);
      bodies.push(await (input as Request).json());
    }
    // A request without an entry succeeds with an empty object, so tests list only the answers
    // that matter to them. The response is built per request because its body can be read only
    // once.
    const { status = 200, body = {} } = answers[`${method} ${name}`] ?? {};
    return Response.json(body, { status });
  });
  const store = createStore();
  const { result } = await renderHook(useHook, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  // `hook` is what the hook returned when `setUp` ended and doesn't follow later renders, whereas
  // `written` and `bodies` keep growing.
  return { store, written, bodies, hook: result.current };
}

const homeAddress = {
  addressLine1: '218 Maple Street',
  addressLine2: '',
  city: 'Springdale',
  state: 'AR',
  postalCode: '72764',
};
const profile = {
  first_name: 'Carlos',
  last_name: 'Reyes',
  email: 'carlos@example.com',
  home_address: {
    address1: '218 Maple Street',
    city: 'Springdale',
    state: 'AR',
    postal_code: '72764',
    country_code: 'USA',
  },
} as ProfileUser;
/**
 * These differ from the profile only in spaces, capitals and an empty second address line, none of
 * which may count as a change.
 */
const answers = {
  firstName: ' carlos',
  lastName: 'Reyes ',
  email: 'Carlos@example.com',
  homeAddress,
};

test('only answers that differ from the profile are written, in their order', async () => {
  const { hook: save, written, bodies } = await setUp(useCreditCardUpdateProfileInfoNonKyc);
  await act(() => save(answers, profile));
  expect(written).toEqual([]);

  const mailingAddress = { ...homeAddress, addressLine1: 'PO Box 9' };
  await act(() => save({ ...answers, lastName: 'Ruiz', mailingAddress }, profile));
  // The email and the home address are unchanged, so only the new last name and the separate
  // mailing address go out.
  expect(written).toEqual(['onboarding/name', 'open/mailing-address']);

  // Whoever comes back and wants the card at home after all gets it there.
  await act(() => save(answers, profile));
  // The same answers wrote nothing at first; now that a PO box has been saved, they have to
  // replace it with the home address.
  expect(written.slice(2)).toEqual(['open/mailing-address']);
  expect(bodies.at(-1)).toMatchObject({ address1: '218 Maple Street' });
});

const facts = { dateOfBirth: '01/31/1990', ssnOrItin: '123-45-4321', income: 48_000 };

/**
 * Makes the application the active one and puts its record in the query cache, as if it had been
 * fetched. Await the result, since the upsert finishes asynchronously.
 */
function begin(store: ReturnType<typeof createStore>, current = application({})) {
  store.dispatch(updateActiveApplicationId(current.application_id));
  const { upsertQueryData } = creditCardOnboardingApi.util;
  const { application_id } = current;
  return store.dispatch(
    upsertQueryData('getApplication', { application_id }, { application: current }),
  );
}

test('the first answer that isn’t saved ends it, and nothing is submitted', async () => {
  const { hook, written, store } = await setUp(useCreditCardUpdatePersonalInfoNonKyc, {
    'PATCH onboarding/dob': { status: 500 },
  });
  await begin(store);
  await act(() => expect(hook[0](facts)).rejects.toMatchObject({ status: 500 }));
  // The SSN gets the default 200 and the date of birth the 500; had the hook gone on,
  // `app-1/submit` would be listed too.
  expect(written).toEqual(['onboarding/ssn', 'onboarding/dob']);
});

// Each row gives the state before the submit, the state that later reads report, which is also the
// expected outcome, and the reply to the submit itself. In the second row the reply says pending,
// yet the record still asks for the identity check, and that has to end the wait.
test.each<[string, CreditCardApplication['state'], CreditCardApplication['state'], Answer]>([
  ['whose reply got lost isn’t a failure', 'STARTED', 'APPROVED', { status: 504 }],
  [
    'leads back to an identity check that was broken off',
    'IDV_STEP_UP_REQUIRED',
    'IDV_STEP_UP_REQUIRED',
    { body: { application: application({ state: 'DECISION_PENDED' }) } },
  ],
])('a submit %s', async (_, before, after, reply) => {
  const { hook, store } = await setUp(useCreditCardUpdatePersonalInfoNonKyc, {
    'POST app-1/submit': reply,
    'GET applications/app-1': { body: { application: application({ state: after }) } },
  });
  await begin(store, application({ state: before }));
  const onDecided = jest.fn();
  // The promise isn't awaited inside `act`, because it settles only after polling; `waitFor`
  // leaves up to ten seconds for that.
  await act(async () => void hook[0](facts).then((decided) => onDecided(decided?.state)));
  await waitFor(() => expect(onDecided).toHaveBeenCalledWith(after), { timeout: 10_000 });
});

test('an identity check that was just passed isn’t asked for again where the record follows late', async () => {
  const persona_details = { inquiry_id: 'passed', session_token: 'token', submitted: false };
  const late = application({ state: 'IDV_STEP_UP_REQUIRED', persona_details });
  const record: Answer = { body: { application: late } };
  // `record` is passed by reference, so the change of its body below reaches the next poll.
  const { hook } = await setUp(usePollPendingApplication, { 'GET applications/app-1': record });
  const pending = application({ state: 'DECISION_PENDED' });
  const onDecided = jest.fn();
  // Clears the call count but keeps the replaced `fetch`, so that the three calls below are all
  // polls.
  jest.mocked(fetch).mockClear();
  // The third argument matches the `inquiry_id` in the late record, which marks that check as
  // already passed.
  await act(
    async () => void hook(pending, undefined, 'passed').then(({ state }) => onDecided(state)),
  );
  // Reaching a third read shows that the stale state didn't end the wait: had it been taken for
  // the outcome, polling would have stopped before.
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(3), { timeout: 10_000 });
  record.body = { application: application({ state: 'APPROVED' }) };
  await waitFor(() => expect(onDecided).toHaveBeenCalledWith('APPROVED'), { timeout: 10_000 });
});

test('a new application takes the road just chosen, and none is made while others are unknown', async () => {
  const reply = { body: { application: application({ application_id: 'app-2' }) } };
  const list: Answer = { body: { applications: [application({ state: 'APPROVED' })] } };
  const {
    hook: create,
    store,
    bodies,
  } = await setUp(useCreateApplicationIfNeeded, {
    'GET v1/applications': list,
    'POST v1/applications': reply,
  });
  await begin(store);
  store.dispatch(updateCreditCardApplicationFlow('QUICK_SCREEN'));
  await act(() => create());
  // The active application is on `PRE_QUALIFICATION`, so `QUICK_SCREEN` can only come from the
  // choice made after it.
  expect(bodies).toEqual([{ application_flow: 'QUICK_SCREEN', attribution: {} }]);

  // With a 400 it stays unknown whether an application exists, so the error is passed on and the
  // count of bodies stays at 1.
  list.status = 400;
  await act(() => expect(create()).rejects.toMatchObject({ status: 400 }));
  expect(bodies).toHaveLength(1);
  // That there is no list is known, too.
  list.status = 404;
  await act(() => create());
  expect(bodies).toHaveLength(2);
});

// Each row has the listed state, the enrollments and the id expected. An accepted application
// without a card in the enrollments is still on its way; one whose card is there without a
// `display_status` no longer stands in the way of a new one.
test.each([
  ['a card that is on its way', 'ACCEPTED', {}, 'app-1'],
  ['a decision that isn’t made yet', 'DECISION_PENDED', {}, 'app-1'],
  ['a call that they are still to make', 'CALL_OSN_STEP_UP_REQUIRED', {}, 'app-1'],
  ['the card they hold', 'ACCEPTED', { vantu_credit_card: { display_status: 'ON' } }, 'app-1'],
  ['a card that was given up', 'ACCEPTED', { vantu_credit_card: { id: 'old' } }, 'app-2'],
] as const)('whoever applies over %s', async (_, state, enrollments, expected) => {
  const { hook: create } = await setUp(useCreateApplicationIfNeeded, {
    'GET v1/applications': { body: { applications: [application({ state })] } },
    'GET v2/enrollments': { body: { enrollments } },
    'GET applications/app-1': { body: { application: application({ state: 'ACCEPTED' }) } },
    'POST v1/applications': { body: { application: application({ application_id: 'app-2' }) } },
  });
  // Only the POST answers with `app-2`, so the id alone tells whether a new application was made.
  expect((await act(() => create())).application.application_id).toBe(expected);
});

/**
 * Counts from today, so the expiry cases don't go stale.
 */
const inDays = (days: number) =>
  formatISO(addToDate(new Date(), { days }), { representation: 'date' });

// No flow is chosen here, so the store's initial one applies: an offer on `PRE_QUALIFICATION` is
// kept under it, one on `DIRECT_APPLY` isn't.
test.each([
  ['goes on with it', {}, 'app-1'],
  ['on another road begins anew', { application_flow: 'DIRECT_APPLY' }, 'app-2'],
  ['that is over begins anew', { expires_at: inDays(-1) }, 'app-2'],
  ['and has got the card since is led to that', { granted: 'app-3' }, 'app-3'],
] as const)('whoever comes back to an offer %s', async (_, difference, expected) => {
  // By default the offer expires today and must still be good; yesterday, at -1, is over.
  const { application_flow, expires_at, granted } = {
    application_flow: 'PRE_QUALIFICATION' as const,
    expires_at: inDays(0),
    granted: undefined,
    ...difference,
  };
  const terms = { annual_percentage_rate: 20.24, credit_limit: 3500, annual_fee: 0, expires_at };
  const offered = application({ state: 'APPROVED', application_flow, offers: [terms] });
  // Without `granted` this record has no id, which is harmless because the list then leaves it
  // out.
  const card = application({ application_id: granted, state: 'ACCEPTED' });
  const { hook: create } = await setUp(useCreateApplicationIfNeeded, {
    'GET v1/applications': { body: { applications: granted ? [offered, card] : [offered] } },
    'GET v2/enrollments': { body: { enrollments: {} } },
    'GET applications/app-1': { body: { application: offered } },
    'GET applications/app-3': { body: { application: card } },
    'POST v1/applications': { body: { application: application({ application_id: 'app-2' }) } },
  });
  expect((await act(() => create())).application.application_id).toBe(expected);
});

test('whoever was refused the offer that they came back to begins anew', async () => {
  const offered = application({ state: 'APPROVED' });
  const { hook, store } = await setUp(useCreateApplicationIfNeeded, {
    'GET v1/applications': { body: { applications: [offered] } },
    'GET applications/app-1': { body: { application: offered } },
    'POST app-1/accept': { status: 409 },
    'POST v1/applications': { body: { application: application({ application_id: 'app-2' }) } },
  });
  const press = async () => (await act(() => hook())).application.application_id;
  expect(await press()).toBe('app-1');
  const { acceptCreditCardOnboardingApplication: accept } = creditCardOnboardingApi.endpoints;
  const offer = { application_id: 'app-1' };
  // Both reads keep saying `APPROVED`, so only this refused accept can turn the second press to
  // `app-2`. Its result stays in the store under the fixed key, here the application's id, and
  // without `unwrap` the 409 doesn't throw.
  await act(() => store.dispatch(accept.initiate(offer, { fixedCacheKey: 'app-1' })));
  expect(await press()).toBe('app-2');
});

test.each([
  ['ACCEPTED', 'Accepted'],
  ['DECLINED', 'Declined'],
  ['CALL_OSN_STEP_UP_REQUIRED', 'CallStepUp'],
  ['IDV_STEP_UP_REQUIRED', 'VerifyIdentity'],
  ['APPROVED', 'Offer'],
] as const)('an application in %s goes on at %s', async (state, page) => {
  const decision = await decisionAfter(async () => application({ state }));
  expect(decision).toEqual({ page, isSubmitted: true });
});

// The two polling errors part ways: running out of tries becomes a page, while `UNINITIALIZED` is
// thrown on, so that nobody is sent to a page after leaving.
test('whoever isn’t judged yet sees the offer first; whoever waits too long is to call', async () => {
  expect(await decisionAfter(async () => undefined)).toEqual({ page: 'Offer', isSubmitted: false });
  const wait = (type: PollingError['type']) => () => Promise.reject(new PollingError(type));
  expect((await decisionAfter(wait('REACHED_MAX_ITERATION'))).page).toBe('CallStepUp');
  // The applicant has left the page.
  await expect(decisionAfter(wait('UNINITIALIZED'))).rejects.toThrow(PollingError);
});

// The empty record is the default `{}` from `setUp`, which the endpoint has to turn into null; the
// hook does nothing, as only the store is needed.
test('an empty record is no offer', async () => {
  const { store } = await setUp(() => {});
  const { getQuickScreenDetails } = creditCardOnboardingApi.endpoints;
  const offer = { cc_quickscreen_user_id: 'carlos' };
  expect((await store.dispatch(getQuickScreenDetails.initiate(offer))).data).toBeNull();
});
