/*
 * Changes an e-mail through the hook while a replaced fetch plays back a series of profiles, and
 * checks both the outcome and how many reads it took. The helper changeEmail does the whole run
 * for each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { useUpdateProfileEmail } from './useUpdateProfile';

jest.mock('@/core/time/delay', () => ({
  ...jest.requireActual('@/core/time/delay'),
  // Without real pauses the full 20 reads end at once, instead of half a second apart.
  delay: async () => {},
}));
jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: { scope: 'onboarding' } }),
}));

/** What the profile shows at one read after the other; the last one stays. */
async function changeEmail(...shown: string[]) {
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).method !== 'GET') return Response.json({});
    // The index stops at the last entry: with two e-mails, reads 0, 1 and 2 get entries 0, 1 and
    // 1.
    const email = shown[Math.min(reads, shown.length - 1)];
    reads += 1;
    return Response.json({ email });
  });
  const { result } = await renderHook(useUpdateProfileEmail, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={createStore()}>{children}</Provider>
    ),
  });
  // Success gives the e-mail and failure the error's type, so one value tells either end.
  const outcome = await act(() =>
    result.current({ email: 'new@tamlo.example', userId: 'user' }).then(
      (profile) => profile.email,
      (error) => error.type,
    ),
  );
  return { outcome, reads };
}

// The second reply differs from what was sent in its capital N and still counts as a match.
test('a corrected e-mail is waited for, although the profile has an old one', async () => {
  expect(await changeEmail('old@tamlo.example', 'New@tamlo.example')).toEqual({
    outcome: 'New@tamlo.example',
    reads: 2,
  });
});

test('an e-mail that never shows fails, so that the customer can send it again', async () => {
  expect(await changeEmail('old@tamlo.example')).toEqual({
    outcome: 'REACHED_MAX_ITERATION',
    reads: 20,
  });
});
