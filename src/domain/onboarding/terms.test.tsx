import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { usePollForGetUserTsCs } from './terms';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Each screen of the test is the one on top.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const document = (name: string) => ({ name, version: 1, display_name: name, path: '/' });
const application: OnboardingApplication = {
  application_id: 'a1',
  status: 'APPLICATION_STARTED',
  people: [{ person_id: 'p1', tcs_required: [document('PRIVACY'), document('DEPOSIT')] }],
  last_updated: '2026-01-31T12:00:00Z',
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function showTerms(answer: () => Promise<Response>) {
  const fetched = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  const store = createStore();
  store.dispatch(updateApplication(application));
  const navigation = {
    getState: () => ({ index: 1, routes: [{ name: 'ContactInfo' }, { name: 'Identity' }] }),
    popToTop: jest.fn(),
    pop: jest.fn(),
  };
  const { result } = await renderHook(() => usePollForGetUserTsCs({ navigation, userId: 'u1' }), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  return {
    shown: result.current.termsAndConditionDocs.map(({ name }) => name),
    fetches: fetched.mock.calls.length,
    timesLeft: navigation.pop.mock.calls.length,
    isTold: store.getState().app.errorModal.isVisible,
  };
}

test('what the applicant accepts is asked for once, and shown in its order', async () => {
  const answer = async () => Response.json([document('DEPOSIT'), document('PRIVACY')]);
  expect(await showTerms(answer)).toEqual({
    shown: ['PRIVACY', 'DEPOSIT'],
    fetches: 1,
    timesLeft: 0,
    isTold: false,
  });
});

test('a document that the back end doesn’t list holds no application up', async () => {
  const answer = async () => Response.json([document('PRIVACY')]);
  expect(await showTerms(answer)).toMatchObject({
    shown: ['PRIVACY'],
    timesLeft: 0,
    isTold: false,
  });
});

test('nobody waits for ever for documents that never come', async () => {
  const answer = () => new Promise<Response>(() => {});
  expect(await showTerms(answer)).toMatchObject({ shown: [], timesLeft: 1, isTold: true });
});
