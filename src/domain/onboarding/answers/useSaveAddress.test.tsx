/*
 * Saves a home address through the hook, with a store from createStore and a replaced fetch, and
 * checks what the wait resolves with. The store is given a started application with one person
 * before the hook renders. Writes get an empty object as their reply, so what the wait sees comes
 * from the reads.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { useSaveAddress } from './useSaveAddress';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const lines = { address1: '1 Elm St', city: 'Springdale', state: 'AR', postal_code: '72764' };
const noLines = { address1: '', address2: '', city: '', state: '', postal_code: '' };
const started: OnboardingApplication = {
  application_id: 'a',
  status: 'APPLICATION_STARTED',
  last_updated: '',
  people: [{ person_id: 'p' }],
};

test('an address is saved although the application tells it without its country, and the other one by empty lines', async () => {
  const people = [{ person_id: 'p', address: lines, mailing_address: noLines }];
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method !== 'GET') return Response.json({});
    reads += 1;
    return Response.json({ ...started, people });
  });
  const store = createStore();
  store.dispatch(updateApplication(started));
  const { result } = await renderHook(() => useSaveAddress('HOME'), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });

  // The reply has no country_code, yet the address is expected back with 'USA', filled in while
  // the reply was read.
  const home = { ...lines, country_code: 'USA' };
  const shown = jest.fn();
  await act(async () => {
    // Not awaited, so that act can end while polling may still be running; waitFor below watches
    // for the result.
    void result.current(home).then(({ people }) => shown(people));
  });
  // Members that are undefined don't count in this comparison, so the empty mailing address must
  // have become undefined to pass.
  await waitFor(() => expect(shown).toHaveBeenCalledWith([{ person_id: 'p', address: home }]));
  // A second read would mean that the first reply wasn't recognised as the saved address.
  expect(reads).toBe(1);
});
