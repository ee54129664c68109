/*
 * Tests useMobilePay and useWalletTopUp down to the native modules, which are replaced by mocks
 * together with the platform and the feature availability. Two module variables steer those mocks,
 * so a test can change the platform or cause an outage and then render again. The shared cases run
 * once for each wallet, with the same expectations.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { NativeModules } from 'react-native';
import { Provider } from 'react-redux';
import { config } from '@/core/settings/config';
import { createStore } from '@/core/store/createStore';
import { getMobilePayParams, useMobilePay } from './useMobilePay';
import { useWalletTopUp } from './useWalletTopUp';

let mockPlatform = 'ios';
let mockStatus = 'AVAILABLE';
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names start with "mock". The functions read mockPlatform when called, so later changes count.
jest.mock('@/platform/os', () => ({
  ...jest.requireActual('@/platform/os'),
  isIOS: () => mockPlatform === 'ios',
  isAndroid: () => mockPlatform === 'android',
}));
jest.mock('@/domain/banking/availability/useBankingFeaturesAvailability', () => ({
  useBankingFeaturesAvailability: () => ({
    flags: { DEBIT_AFT_APPLE_PAY: mockStatus, DEBIT_AFT_GOOGLE_PAY: mockStatus },
  }),
}));

const canPay = jest.fn();
const pay = jest.fn();

beforeEach(() => {
  mockStatus = 'AVAILABLE';
  canPay.mockReset().mockResolvedValue(true);
  // Tokens are numbered by call, "token 1" and then "token 2", which shows whether a payment is
  // new or sent again.
  pay.mockReset().mockImplementation(async () => ({ token: `token ${pay.mock.calls.length}` }));
  // Both modules are set afresh for each test, which also undoes the test that deletes one.
  NativeModules.ApplePayModule = { canMakeApplePayPayments: canPay, startApplePay: pay };
  NativeModules.GooglePayModule = { canMakeGooglePayPayments: canPay, requestPayment: pay };
  Object.assign(config, { APPLE_MERCHANT_ID: 'merchant' });
});

function renderOn<Result>(platform: string, useHook: () => Result) {
  // The platform must be set before rendering, because the hook and its params read it during
  // render.
  mockPlatform = platform;
  const store = createStore();
  return renderHook(useHook, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
}

const usePay25 = () => useMobilePay(getMobilePayParams({ transferAmount: 25, label: 'Tamlo' }));

// The last column is what the native module must receive: a number and a label on iOS, only the
// amount as text on Android.
describe.each([
  ['ios', 'APPLE_PAY', [25, 'Tamlo']],
  ['android', 'GOOGLE_PAY', ['25']],
])('on %s', (platform, wallet, request) => {
  test('the wallet is asked once, pays, and stays off once it was out of service', async () => {
    const { result, rerender } = await renderOn(platform, usePay25);
    expect(result.current.userCanPayWithMobilePay).toBe(true);
    await act(async () => {
      expect(await result.current.payWithMobilePay?.()).toEqual({ wallet, token: 'token 1' });
    });

    mockStatus = 'VENDOR_SERVICE_OUTAGE';
    await rerender(undefined);
    // During the outage the call gives nothing and never reaches the wallet, so pay has still been
    // called once at the end.
    expect(await result.current.payWithMobilePay?.()).toBeUndefined();
    mockStatus = 'AVAILABLE';
    await rerender(undefined);
    // Service is back, but canPay was set to false during the outage and isn't asked for again.
    expect(result.current.userCanPayWithMobilePay).toBe(false);
    expect(pay.mock.calls).toEqual([request]);
    expect(canPay).toHaveBeenCalledTimes(1);
  });

  test('a wallet that fails is told of, and throws nothing', async () => {
    canPay.mockRejectedValue(new Error('No answer'));
    pay.mockRejectedValue(new Error('Closed'));
    const { result } = await renderOn(platform, usePay25);
    // A failed check counts as a no, and its message becomes the error.
    expect(result.current).toMatchObject({ userCanPayWithMobilePay: false, error: 'No answer' });
    await act(async () => expect(await result.current.payWithMobilePay?.()).toBeUndefined());
    // Starting a payment clears the earlier error, so only the new failure is left.
    expect(result.current.error).toBe('Closed');
  });
});

test.each<[string, string, () => unknown]>([
  ['the web build', 'web', () => {}],
  ['a build without a merchant', 'ios', () => Object.assign(config, { APPLE_MERCHANT_ID: '' })],
  ['a build without the module', 'android', () => delete NativeModules.GooglePayModule],
])('%s has no wallet', async (_, platform, prepare) => {
  prepare();
  const { result } = await renderOn(platform, usePay25);
  expect(result.current.userCanPayWithMobilePay).toBe(false);
  expect(canPay).not.toHaveBeenCalled();
});

test('a second tap opens no second sheet, and only an unanswered payment is sent again', async () => {
  const { result } = await renderOn('android', () => useWalletTopUp(25, 'checking'));
  const send = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
  // Both calls start together; the second finds a payment running and returns without sending.
  await act(() => Promise.all([result.current.pay(send), result.current.pay(send)]));
  await act(() => result.current.pay(send));
  await act(() => result.current.pay(send));
  // The first send gives false, so the next call repeats token 1. That one is answered, and the
  // third call asks the wallet for token 2.
  expect(send.mock.calls.map(([{ token }]) => token)).toEqual(['token 1', 'token 1', 'token 2']);
});
