import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type {
  ApplicationStatus,
  OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import {
  updateApplication,
  updateDDACrossSellEntryPoint,
  updatePartner,
} from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { useReviewSubmission } from './useReviewSubmission';

const mockOpened: string[] = [];
const mockExit = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({
    dispatch: ({ payload }: { payload: { name: string } }) => mockOpened.push(payload.name),
  }),
  useIsFocused: () => true,
}));
jest.mock('@/domain/onboarding/useExitOnboarding', () => ({
  useExitOnboarding: () => ({ exitOnboarding: mockExit }),
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/analytics/useAnalyticsTrack', () => ({ useAnalyticsTrack: () => jest.fn() }));

const TERMS = [{ name: 'TERMS_OF_SERVICE', version: 2 }];
const application: OnboardingApplication = {
  application_id: 'a',
  status: 'APPLICATION_STARTED',
  last_updated: '',
  people: [
    {
      person_id: 'p',
      first_name: 'Ana',
      last_name: 'Cruz',
      email: 'ana@example.com',
      phone_number: '2125550100',
      tcs_required: TERMS,
      dob: '1990-01-31',
      ssn: '123454321',
      address: {
        address1: '1 Elm St',
        city: 'Springdale',
        state: 'AR',
        postal_code: '72764',
        country_code: 'USA',
      },
    },
  ],
};

let store: ReturnType<typeof createStore>;
let sent: string[];
/** What commands answer; a number is the status of a refusal. */
let replies: Record<string, object | number>;
/** What becomes of the application once it was submitted. */
let decided: ApplicationStatus;
let isSubmitted: boolean;
/** What the application requires by now. */
let required: typeof TERMS;
/** The state of the loan that is applied for. */
let loan: string;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  store.dispatch(updateApplication(application));
  sent = [];
  replies = { ACCEPT_TERMS_AND_CONDITIONS: { tc_id: '1', accepted_at: '' } };
  decided = 'APPLICATION_DENIED';
  isSubmitted = false;
  required = TERMS;
  loan = 'PROCESSING';
  mockOpened.length = 0;
  mockExit.mockClear();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'GET') {
      const isApplication = request.url.includes('/applications/');
      const status = isSubmitted ? decided : application.status;
      if (request.url.includes('/pos-loans/')) return Response.json({ state: loan });
      if (!isApplication) return Response.json([]);
      const people = application.people.map((one) => ({ ...one, tcs_required: required }));
      return Response.json({ ...application, status, people });
    }
    const { command_name } = await request.json();
    sent.push(command_name);
    isSubmitted ||= command_name === 'SUBMIT_APPLICATION';
    const reply = replies[command_name] ?? {};
    return typeof reply === 'number' ? new Response('{}', { status: reply }) : Response.json(reply);
  });
});
afterEach(() => {
  store.dispatch(customerLeft());
  jest.useRealTimers();
});

async function openReview() {
  const { result } = await renderHook(() => useReviewSubmission(TERMS), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return result;
}

async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
}

async function submitTwice() {
  const review = await openReview();
  await act(() => {
    review.current.submit();
    review.current.submit();
  });
  await pass(5000);
  expect(review.current.isBusy).toBe(false);
  return { isErrorShown: store.getState().app.errorModal.isVisible, review };
}

test.each<[string, Partner | undefined]>([
  ['on their own', undefined],
  ['by a partner', 'GROVANE_SHOPPER'],
])('who came %s submits once, and sees the decision', async (_, partner) => {
  if (partner) store.dispatch(updatePartner(partner));
  await submitTwice();
  expect(sent).toEqual(['CHECK_DUPE_ACCOUNT', 'ACCEPT_TERMS_AND_CONDITIONS', 'SUBMIT_APPLICATION']);
  expect(mockOpened).toEqual(['ApplicationDeniedScreen']);
});

test.each<[object, string, Partner?]>([
  [{ account_recovery_required: true, email: 'a•••@b.co' }, 'CompleteEmailAccountRecoveryScreen'],
  [{ account_recovery_required: true }, 'ContactCustomerServiceScreen'],
  [{ account_recovery_required: true }, 'AccountRecovery', 'GROVANE_SHOPPER'],
])('who has an account already submits nothing: %j', async (reply, screen, ...[partner]) => {
  if (partner) store.dispatch(updatePartner(partner));
  replies.CHECK_DUPE_ACCOUNT = reply;
  await submitTwice();
  expect(sent).toEqual(['CHECK_DUPE_ACCOUNT']);
  expect(mockOpened).toEqual([screen]);
});

test('a check for another account that fails stops nobody', async () => {
  replies.CHECK_DUPE_ACCOUNT = 500;
  await submitTwice();
  expect(mockOpened).toEqual(['ApplicationDeniedScreen']);
});

test.each([
  [
    'is the only one',
    { account_recovery_required: false },
    'TamloDDACrossSellApplicationDeniedScreen',
  ],
  ['has one more', { account_recovery_required: true }, 'AccountRecovery'],
  ['can’t be looked up', 500, 'TamloDDACrossSellApplicationDeniedScreen'],
])('a wallet customer’s account that %s: %j', async (_, reply, screen) => {
  store.dispatch(updateDDACrossSellEntryPoint({ trigger: 'home' }));
  replies.CHECK_DUPE_ACCOUNT_V2 = reply;
  await submitTwice();
  expect(mockOpened).toEqual([screen]);
  expect(sent).toEqual(
    screen === 'AccountRecovery'
      ? ['CHECK_DUPE_ACCOUNT_V2']
      : ['CHECK_DUPE_ACCOUNT_V2', 'ACCEPT_TERMS_AND_CONDITIONS', 'SUBMIT_APPLICATION'],
  );
});

test('refused terms leave the applicant on the review, with nothing submitted', async () => {
  replies.ACCEPT_TERMS_AND_CONDITIONS = 500;
  expect(await submitTwice()).toMatchObject({ isErrorShown: true });
  expect(sent).not.toContain('SUBMIT_APPLICATION');
  expect(mockExit).not.toHaveBeenCalled();
});

test('terms that were renewed since they were shown are accepted by nobody unseen', async () => {
  required = [{ name: 'TERMS_OF_SERVICE', version: 3 }];
  expect(await submitTwice()).toMatchObject({ isErrorShown: true });
  expect(sent).toEqual([]);
  expect(store.getState().app.errorModal.headerText).toBe('The bank’s terms have changed');
});

test('an application that the bank refuses is told, and ends the onboarding', async () => {
  replies.SUBMIT_APPLICATION = 400;
  decided = 'APPLICATION_STARTED';
  expect(await submitTwice()).toMatchObject({ isErrorShown: true });
  expect(mockExit).toHaveBeenCalledTimes(1);
});

test('one that only lost its reply goes on, and where nobody can tell the next try looks first', async () => {
  replies.SUBMIT_APPLICATION = 504;
  decided = 'APPLICATION_STARTED';
  const { review, isErrorShown } = await submitTwice();
  expect(isErrorShown).toBe(true);
  expect(mockExit).not.toHaveBeenCalled();

  decided = 'APPLICATION_DENIED';
  await act(() => review.current.submit());
  await pass(3000);
  expect(mockOpened).toEqual(['ApplicationDeniedScreen']);
  expect(sent.filter((command) => command === 'SUBMIT_APPLICATION')).toHaveLength(1);
});

test('nobody waits under the loader while the bank waits for their papers', async () => {
  decided = 'APPLICATION_DOCUMENT_REVIEW_REQUIRED';
  expect(await submitTwice()).toMatchObject({ isErrorShown: true });
  expect(mockExit).toHaveBeenCalledTimes(1);
  expect(mockOpened).toEqual([]);
});

test('an application that was submitted before is only waited for', async () => {
  isSubmitted = true;
  store.dispatch(updateApplication({ ...application, status: 'APPLICATION_SUBMITTED' }));
  const review = await openReview();
  expect(review.current.isBusy).toBe(true);
  await pass(1500);
  expect(sent).toEqual([]);
  expect(mockOpened).toEqual(['ApplicationDeniedScreen']);
});

test.each(['submitted before', 'submitted now'])(
  'one that was %s and stays pending isn’t waited for long: the bank may look at it for days',
  async (when) => {
    isSubmitted = when === 'submitted before';
    decided = 'APPLICATION_PENDING';
    if (isSubmitted) store.dispatch(updateApplication({ ...application, status: decided }));
    const review = await openReview();
    if (!isSubmitted) await act(() => void review.current.submit());
    await pass(13_000);
    expect(review.current.isBusy).toBe(false);
    expect(store.getState().app.errorModal.headerText).toBe('There’s no answer yet');
    expect(mockExit).toHaveBeenCalledTimes(1);
  },
);

test('of a loan the lender decides, while the application is no more than submitted', async () => {
  store.dispatch(updatePartner('GROVANE_SHOPPER_POS_LOAN'));
  decided = 'APPLICATION_SUBMITTED';
  await submitTwice();
  await pass(20_000);
  expect(mockOpened).toEqual([]);
  loan = 'APPROVED';
  await pass(1000);
  expect(mockOpened).toEqual(['OnboardingPosLoanStack']);
});
