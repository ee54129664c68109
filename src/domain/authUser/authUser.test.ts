import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { authUserCommands } from './authUserCommands';
import { authUserQueries, selectAuthUserEmail } from './authUserQueries';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

const OLD = { email: 'old@tamlo.example', has_verified_email: true };
const NEW = { email: 'new@tamlo.example', has_verified_email: true };
const UNVERIFIED = { ...NEW, has_verified_email: false };

test.each([
  ['is verified', 200, [OLD, UNVERIFIED, NEW], 'made'],
  ['is verified without a reply', 'lost', [OLD, UNVERIFIED, NEW], 'made'],
  ['is refused', 400, [OLD], 'failed'],
  ['gets no reply and never shows', 'lost', [OLD], 'failed'],
])('a new e-mail that %s', async (_, status, reads, ending) => {
  const sent: unknown[] = [];
  const left = [OLD, ...reads];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'GET') return Response.json(left.length > 1 ? left.shift() : left[0]);
    sent.push(await request.json());
    if (status === 'lost') throw new TypeError('Failed to fetch');
    return Response.json(null, { status: Number(status) });
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const { getAuthenticationUser } = authUserQueries.endpoints;
  await store.dispatch(getAuthenticationUser.initiate({ userId: 'me' }));
  const { authenticationCommandUpdateEmail } = authUserCommands.endpoints;
  const update = store.dispatch(
    authenticationCommandUpdateEmail.initiate({
      ownership_token: 'proof',
      contact: 'New@tamlo.example',
    }),
  );
  let outcome: string | undefined;
  void update.then(({ error }) => {
    outcome = error ? 'failed' : 'made';
  });
  for (let step = 0; step < 60 && !outcome; step += 1) await jest.advanceTimersByTimeAsync(250);

  expect(outcome).toBe(ending);
  expect(selectAuthUserEmail(store.getState())).toBe(ending === 'made' ? NEW.email : OLD.email);
  expect(sent).toEqual([{ command_name: 'UPDATE_EMAIL', ownership_token: 'proof' }]);
  store.dispatch(customerLeft());
});
