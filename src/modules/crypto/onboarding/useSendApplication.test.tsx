import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { CryptoApplication } from '@/domain/crypto/endpoints';
import { useSendApplication } from './useSendApplication';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

const terms = { name: 'terms', version: '4', url: 'https://terms.example' };

interface BackEnd {
  accepted_tcs?: CryptoApplication['accepted_tcs'];
  agreements?: number;
  /** What each look at the application after it was sent is answered with. */
  looks?: number[];
}

beforeEach(() => {
  jest.useFakeTimers();
});

/** Sends an application, and gives how that ended, with the commands that the back end got. */
async function send({ accepted_tcs, agreements = 200, looks = [] }: BackEnd) {
  const commands: { name?: string; body: string }[] = [];
  const application = { application_id: 'one', state: 'STARTED', accepted_tcs };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const request = new Request(input, init);
    const name = request.url.split('/').at(-1);
    if (request.method === 'POST') {
      commands.push({ name, body: await request.text() });
      if (name === 'submission') application.state = 'PENDING';
      return Response.json(application, { status: name === 'agreements' ? agreements : 200 });
    }
    if (name === 'applications') return Response.json({ applications: [application] });
    const status = application.state === 'PENDING' ? looks.shift() : 200;
    return Response.json(application, { status: status ?? 200 });
  });
  const store = createStore();
  const { result } = await renderHook(useSendApplication, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  let outcome: string | undefined;
  await act(async () => {
    void result.current().then((end) => {
      outcome = end;
    });
  });
  for (let passed = 0; passed < 40 && !outcome; passed += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  return { outcome, commands };
}

test('nothing goes in before the agreements are on record, or without any', async () => {
  const refused = await send({ accepted_tcs: { zero_hash_tcs: terms }, agreements: 422 });
  expect(refused.outcome).toBe('ERROR');
  expect(refused.commands.map(({ name }) => name)).toEqual(['agreements']);

  const without = await send({ accepted_tcs: {} });
  expect(without).toMatchObject({ outcome: 'ERROR', commands: [] });
});

test('what was agreed to carries the moment of the press, and an open decision is no error', async () => {
  const pressedAt = new Date().toISOString().slice(0, 16);
  const { outcome, commands } = await send({ accepted_tcs: { zero_hash_tcs: terms } });
  expect(outcome).toBe('ENROLLMENT_TIMEOUT');
  expect(commands.map(({ name }) => name)).toEqual(['agreements', 'submission']);
  expect(commands[0]?.body).toContain(`"accepted_at":"${pressedAt}`);
});

test('a decision that can’t be read ends the wait', async () => {
  const { outcome } = await send({
    accepted_tcs: { zero_hash_tcs: terms },
    looks: [200, ...Array(9).fill(400)],
  });
  expect(outcome).toBe('ERROR');
});
