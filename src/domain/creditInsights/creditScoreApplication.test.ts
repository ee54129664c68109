import { createStore } from '@/core/store/createStore';
import { haldenCreditScoreOnboardingApi } from './creditScoreApplicationApi';
import {
  clearCreditScoreOnboardingApplication,
  selectCreditScoreOnboardingApplicationId,
  selectCreditScoreOnboardingSSN,
  updateCreditScoreApplicationId,
  updateCreditScoreOnboardingUserSSN,
} from './creditScoreOnboardingSlice';
import type { CreditScoreApplication } from './endpoints';

jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const { getCreditScoreApplicationByApplicationId: get, submitCreditScoreApplication: submit } =
  haldenCreditScoreOnboardingApi.endpoints;

const application: CreditScoreApplication = {
  application_id: 'a/1 b',
  state: 'OPEN',
  required_tcs: [{ name: 'CREDIT_REPORT_AUTHORIZATION', version: 2 }],
};

test('whoever has the application open sees its decision, until all that was told is forgotten', async () => {
  const replies = [application, { ...application, state: 'APPROVED' }];
  const sent: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request;
    sent.push(`${method} ${url.split('/credit-score/v1')[1]}`);
    return Response.json({ application: replies.shift() });
  });
  const store = createStore();
  const { application_id } = application;
  store.dispatch(updateCreditScoreApplicationId(application_id));
  store.dispatch(updateCreditScoreOnboardingUserSSN('123-45-6780'));

  const open = store.dispatch(get.initiate({ application_id }));
  await open;
  await store.dispatch(submit.initiate({ application_id, accepted_tcs: application.required_tcs }));
  expect(get.select({ application_id })(store.getState()).data?.application.state).toBe('APPROVED');
  expect(sent).toEqual(['GET /applications/a%2F1%20b', 'PATCH /applications/a%2F1%20b/submit']);

  store.dispatch(clearCreditScoreOnboardingApplication());
  expect(selectCreditScoreOnboardingApplicationId(store.getState())).toBeUndefined();
  expect(selectCreditScoreOnboardingSSN(store.getState())).toBeUndefined();
  open.unsubscribe();
});

test('an application that couldn’t be sent isn’t told as decided', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const isSubmit = (input as Request).method === 'PATCH';
    return Response.json({ application }, { status: isSubmit ? 400 : 200 });
  });
  const { application_id, required_tcs: accepted_tcs } = application;
  const store = createStore();
  const { data, error } = await store.dispatch(submit.initiate({ application_id, accepted_tcs }));
  expect([data, error]).toEqual([undefined, expect.objectContaining({ status: 400 })]);
});
