import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useVgsSubmitData, VGSProvider } from '@/core/cardData/VGSProvider';
import { createStore } from '@/core/store/createStore';
import { submitCardData } from '@/platform/cardVault/submitCardData';
import { useAddLoanWalletDevice } from './useAddLoanWalletDevice';

jest.mock('@/platform/cardVault/submitCardData', () => ({ submitCardData: jest.fn() }));
jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: { accessToken: 'token' } }),
}));

const UNUSABLE = 'Failed to submit wallet device with unknown error';

/** Types a card whose bank answers so. */
async function addCard(status: string) {
  jest.useFakeTimers();
  const log = jest.spyOn(globalThis.console, 'log').mockClear().mockImplementation();
  const device = { device_id: 'new', device_type: 'DEBIT', info: {}, device_status: { status } };
  let devices: object[] = [];
  jest.mocked(submitCardData).mockImplementation(async () => {
    devices = [device];
    return { code: 200, requestId: 'r', body: '{"wallet_device":{"device_id":"new"}}' };
  });
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      Response.json((request as Request).url.includes('/sources') ? devices : device),
    );
  const store = createStore();
  const onAdded = jest.fn();
  const { result } = await renderHook(
    () => {
      useVgsSubmitData({ service: 'ZARROW' });
      return useAddLoanWalletDevice({ posLoanId: 'loan', onAdded });
    },
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <VGSProvider>{children}</VGSProvider>
        </Provider>
      ),
    },
  );
  await act(async () => result.current.add());
  for (let second = 0; second < 60; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  return {
    added: onAdded.mock.calls,
    told: store.getState().app.errorModal?.headerText,
    failures: log.mock.calls.flatMap(
      ([line]) => /^ERROR \[POS Loan Onboarding] (.*)/.exec(line)?.[1] ?? [],
    ),
  };
}

test.each([
  ['AVAILABLE', [['new']], undefined, []],
  ['REMOVED', [], 'Your card wasn’t added', [UNUSABLE]],
  ['UPDATING', [], 'We’re not sure that worked', [UNUSABLE]],
])(
  'a card that its bank calls %s pays a loan only if it can',
  async (status, added, told, failures) => {
    expect(await addCard(status)).toEqual({ added, told, failures });
  },
);
