import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { type AppStore, createStore } from '@/core/store/createStore';
import { APP, type BarcodeOptions, useLoanBarcode } from './useLoanBarcode';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

let status: string | undefined;
let failure: number;
// One for each test: what a store has yet to tell its readers is lost with the test's own time.
let store: AppStore;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStore();
  failure = 503;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () =>
      status ? new Response(JSON.stringify({ status })) : new Response('{}', { status: failure }),
    );
});
afterEach(() => jest.useRealTimers());

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

async function pass(seconds: number) {
  for (let passed = 0; passed < seconds; passed += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
}

async function watch(options: Partial<BarcodeOptions> = {}) {
  const outcomes = { onUsed: jest.fn(), onFailed: jest.fn() };
  const { result } = await renderHook(() => useLoanBarcode('loan-1', { ...options, ...outcomes }), {
    wrapper,
  });
  return { result, outcomes };
}

test.each([
  ['at a partner’s', undefined, 119],
  ['in the app', APP, 59],
])(
  'a barcode %s that takes longer than the loader shows as soon as it works',
  async (_, keeper, patience) => {
    status = 'PENDING';
    const { result, outcomes } = await watch({ keeper });
    await pass(patience);
    expect(result.current).toMatchObject({ isLoading: true, barcode: undefined });
    await pass(2);
    expect(result.current).toMatchObject({ isLoading: false, barcode: undefined });
    status = 'READY';
    await pass(21);
    expect(result.current.barcode).toBeDefined();
    expect(outcomes.onFailed).not.toHaveBeenCalled();
  },
);

test('whoever comes back to a loan isn’t held up until its barcode works', async () => {
  status = 'PENDING';
  const { result, outcomes } = await watch({ isReturn: true });
  await pass(1);
  expect(result.current).toMatchObject({ isLoading: false, barcode: undefined });
  status = 'READY';
  await pass(2);
  expect(result.current.barcode).toBeDefined();
  expect(outcomes.onFailed).not.toHaveBeenCalled();
});

test('whoever learns nothing of their barcode is told once, after two minutes', async () => {
  status = undefined;
  const { outcomes } = await watch();
  await pass(119);
  expect(outcomes.onFailed).not.toHaveBeenCalled();
  await pass(60);
  expect(outcomes.onFailed).toHaveBeenCalledTimes(1);
});

test('nobody waits for a barcode that there isn’t, only for one that is yet to be printed', async () => {
  status = undefined;
  failure = 404;
  const { outcomes } = await watch({ isFromLink: true });
  await pass(1);
  expect(outcomes.onFailed).toHaveBeenCalledWith(expect.objectContaining({ status: 404 }));
  const asked = jest.mocked(globalThis.fetch).mock.calls.length;
  await pass(30);
  expect(globalThis.fetch).toHaveBeenCalledTimes(asked);

  const taken = await watch();
  await pass(10);
  status = 'READY';
  await pass(3);
  expect(taken.result.current.barcode).toBeDefined();
  expect(taken.outcomes.onFailed).not.toHaveBeenCalled();
});
