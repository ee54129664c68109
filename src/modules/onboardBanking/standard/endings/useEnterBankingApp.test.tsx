import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { productsToComeKey } from '@/core/enrollments/productsToCome';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { useEnterBankingApp } from './useEnterBankingApp';

const mockEndSignUp = jest.fn();
jest.mock('@/domain/onboarding/useEndSignUp', () => ({ useEndSignUp: () => mockEndSignUp }));
jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: {} }),
  refreshSession: async () => {
    throw new Error('No answer');
  },
}));

test('the app opens for who has saved a passcode, though nobody can say whether the account is there', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateSession({ userId: 'anna', token: { accessToken: 'token' } } as Session));
  const { result } = await renderHook(useEnterBankingApp, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => void result.current());
  await waitFor(() => expect(mockEndSignUp).toHaveBeenCalledTimes(1));
  expect(store.getState().app.errorModal.headerText).toBe('You’re approved');
  expect(await AsyncStorage.getItem(productsToComeKey('anna'))).toContain('vantu_banking');
});
