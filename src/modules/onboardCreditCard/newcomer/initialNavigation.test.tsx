/*
 * Checks which page useDetermineInitialNavigation picks for different people. Each case gives a
 * session, a profile status, an application state and names as far as it needs them; findPage sets
 * these up in mocks and a fresh store, runs the hook's function and returns the page's short name
 * with its params.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { profileQueries } from '@/core/profile/profileQueries';
import { getSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { creditCardOnboardingApi } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { updateActiveApplicationId } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardApplicationState } from '@/domain/creditCard/application/endpoints';
import { useDetermineInitialNavigation } from './useDetermineInitialNavigation';

jest.mock('@/core/session/getSession', () => ({ getSession: jest.fn() }));

/**
 * What a case leaves out matters: no session means nobody is signed in, and state falls back to
 * STARTED, the one state that lets the profile be looked at.
 */
type Person = {
  session?: Partial<Session>;
  status?: 'OPEN' | 'RESTRICTED';
  state?: CreditCardApplicationState;
  names?: string[];
};

const newcomer = { token: { scope: 'onboarding' } } as Session;

async function findPage({ session, status, state = 'STARTED', names = [] }: Person) {
  jest.mocked(getSession).mockResolvedValue(session as Session | undefined);
  // Serves the profile status whatever the address. Without a session it would be a 401, though
  // the hook returns before it asks.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () =>
      session ? Response.json({ pii_update_status: status }) : Response.json({}, { status: 401 }),
    );
  const store = createStore();
  const application_id = 'app-1';
  const application = { application_id, state, application_flow: 'PRE_QUALIFICATION' } as const;
  // The active id and the cached query share app-1, and the application goes straight into the
  // cache instead of being requested.
  store.dispatch(updateActiveApplicationId(application_id));
  await store.dispatch(
    creditCardOnboardingApi.util.upsertQueryData(
      'getApplication',
      { application_id },
      { application },
    ),
  );
  const { result } = await renderHook(useDetermineInitialNavigation, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const { name, params } = await act(() => result.current(...names));
  // What is kept for later would keep the test running.
  store.dispatch(profileQueries.util.resetApiState());
  // CreditCardOnboardingOfferScreen becomes OfferScreen; the pattern also takes off the prefix
  // with Organic in it.
  return [name.replace(/^CreditCard(Organic)?Onboarding/, ''), params];
}

const PROFILE = 'ProfileInformationNonKycScreen';
const names = ['Nadia', 'Newman'];

// The two RESTRICTED cases with a state of their own prove that the application outranks the
// profile: by status alone both would get VerifySSNScreen. A customer's email in the session turns
// showName on even though both names are given.
test.each<[string, Person, unknown[]]>([
  ['nobody signed in', {}, ['InterstitialScreen', undefined]],
  [
    'an offer that waits',
    { session: newcomer, status: 'RESTRICTED', state: 'APPROVED' },
    ['OfferScreen', undefined],
  ],
  [
    'an identity check that waits',
    { session: newcomer, status: 'RESTRICTED', state: 'IDV_STEP_UP_REQUIRED' },
    ['VerifyIdentityScreen', undefined],
  ],
  [
    'details that are on file',
    { session: newcomer, status: 'RESTRICTED', names },
    ['VerifySSNScreen', undefined],
  ],
  [
    'someone new who gave a name',
    { session: newcomer, status: 'OPEN', names },
    [PROFILE, { showName: false }],
  ],
  [
    'someone new without a last name',
    { session: newcomer, status: 'OPEN', names: ['Nadia'] },
    [PROFILE, { showName: true }],
  ],
  [
    'a customer, whose name wasn’t changed',
    { session: { ...newcomer, passcodeUserEmail: 'c@example.com' }, status: 'OPEN', names },
    [PROFILE, { showName: true }],
  ],
])('%s', async (_, person, page) => expect(await findPage(person)).toEqual(page));
