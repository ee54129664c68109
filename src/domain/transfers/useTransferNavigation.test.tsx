/*
 * Checks which screen a transfer opens and with what parameters, against a real store whose
 * feature flag is put straight into the query cache. Navigation is replaced by a mock that records
 * its calls, so no navigator is mounted.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import type { TransferType } from './accounts/transferTypes';
import { useTransferNavigation } from './useTransferNavigation';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories refer to outside variables only
 * if their names begin with "mock".
 */
const mockNavigate = jest.fn();
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The mock is read when the hook runs, not when the factory does, by which time the constant has
  // its value.
  useNavigation: () => ({ navigate: mockNavigate }),
}));
// The mock is shared by all rows; without clearing, `opened[0]` would be the call of an earlier
// row.
beforeEach(() => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
});

test.each<[TransferType, string, string]>([
  ['pocket-to-pocket', 'AVAILABLE', 'TransferMoney'],
  ['pocket-to-debit-card', 'AVAILABLE', 'TransferMoney'],
  ['external-to-pocket', 'AVAILABLE', 'AddMoney'],
  ['debit-card-to-pocket', 'AVAILABLE', 'AddMoney'],
  ['pocket-to-pocket', 'UNAVAILABLE', 'Transfer'],
  ['external-to-pocket', 'UNAVAILABLE', 'Transfer'],
])(
  '%s, newer screens %s: opens %s, each time as a transfer of its own',
  async (transferType, show_new_transfers_experience, screen) => {
    const store = createStore();
    store.dispatch(updateUserId('me'));
    // The cache entry is keyed by its arguments, so `userId` must be the id dispatched just above
    // for the selector to find the flag.
    await store.dispatch(
      bankingUsersApi.util.upsertQueryData(
        'getUserUserIdFeatures',
        { userId: 'me' },
        { show_new_transfers_experience },
      ),
    );
    const wrapper = ({ children }: PropsWithChildren) => (
      <Provider store={store}>{children}</Provider>
    );
    const { result } = await renderHook(() => useTransferNavigation({ transferType }), { wrapper });
    // Two calls on one render: the key has to be made for each call, not once for the hook.
    result.current.navToTransfer();
    result.current.navToTransfer();

    const opened = mockNavigate.mock.calls.map(([, target]) => target);
    expect(opened[0]).toEqual({
      screen,
      params: {
        transferType,
        fromAccountId: '',
        toAccountId: '',
        isRecurrent: false,
        idempotencyKey: expect.any(String),
      },
    });
    expect(opened[0].params.idempotencyKey).not.toBe(opened[1].params.idempotencyKey);
  },
);
