/*
 * Runs the real store against a fake `fetch` to show when an e-mail change makes the cached user
 * be read again.
 */
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { authUserCommands } from './authUserCommands';
import { authUserQueries, selectAuthUserEmail } from './authUserQueries';

// Lets requests go out without anyone being signed in.
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test('the record is read again after a change of it, and not after a refused one', async () => {
  const requests: { method: string; body?: unknown }[] = [];
  let email = 'old@tamlo.example';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    const body = request.method === 'POST' ? await request.json() : undefined;
    requests.push({ method: request.method, body });
    // Returns before `email` is changed, as a refused command leaves the record alone.
    if (body?.ownership_token === 'wrong') return Response.json({}, { status: 400 });
    if (body) email = 'new@tamlo.example';
    return Response.json({ email });
  });
  const store = createStore();
  const update = (ownership_token: string) =>
    store.dispatch(
      authUserCommands.endpoints.authenticationCommandUpdateEmail.initiate({ ownership_token }),
    );
  const { getAuthenticationUser } = authUserQueries.endpoints;
  // The subscription is never given up, so an invalidated record is fetched again instead of being
  // dropped from the cache.
  await store.dispatch(getAuthenticationUser.initiate({ userId: 'me' }));
  // The record is cached by now, but the selector finds nothing until the store knows the user's
  // id.
  expect(selectAuthUserEmail(store.getState())).toBeUndefined();
  store.dispatch(updateUserId('me'));

  await update('wrong');
  // No second GET: the refused command invalidated nothing.
  expect(requests.map(({ method }) => method)).toEqual(['GET', 'POST']);
  await update('right');
  // The command resolves without waiting for the new read, so that has to be awaited separately.
  await Promise.all(store.dispatch(authUserQueries.util.getRunningQueriesThunk()));

  expect(selectAuthUserEmail(store.getState())).toBe('new@tamlo.example');
  // The requests are GET, POST, POST, GET by now, so the last but one is the accepted command.
  expect(requests.at(-2)?.body).toEqual({ command_name: 'UPDATE_EMAIL', ownership_token: 'right' });
});
