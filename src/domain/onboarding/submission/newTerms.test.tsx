import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { NewTermsError } from '../onboardingErrors';
import { useReadApplicationToSend } from './newTerms';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const requiring = (version: number): OnboardingApplication => ({
  application_id: 'a',
  status: 'APPLICATION_STARTED',
  last_updated: '',
  people: [{ person_id: 'p', tcs_required: [{ name: 'DEPOSIT', version }] }],
});

test('terms that the bank asks for because of the last answer are shown before they are accepted', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      Response.json((input as Request).url.includes('/applications/') ? requiring(1) : []),
    );
  const store = createStore();
  store.dispatch(updateApplication(requiring(1)));
  const { result } = await renderHook(useReadApplicationToSend, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const save = (version: number) =>
    act(() => result.current(async () => requiring(version)).catch((error: unknown) => error));
  expect(await save(1)).toEqual(requiring(1));
  expect(await save(2)).toBeInstanceOf(NewTermsError);
});
