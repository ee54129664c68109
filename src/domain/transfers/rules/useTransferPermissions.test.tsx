import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import type { BankingUserFeatures } from '@/domain/bankingUser/featureKeys';
import { useTransferPermissions } from './useTransferPermissions';

test.each<[string, BankingUserFeatures | undefined, boolean]>([
  ['on', { debit_oct: 'AVAILABLE' }, true],
  ['off', {}, false],
  ['unread', undefined, true],
])('with its switch %s, money to a debit card is open', async (_, features, isOpen) => {
  const store = createStore();
  if (features) {
    const { upsertQueryData } = bankingUsersApi.util;
    await store.dispatch(upsertQueryData('getUserUserIdFeatures', { userId: '' }, features));
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(useTransferPermissions, { wrapper });
  expect(result.current.userCanTransferToDebitAccount).toBe(isOpen);
});
