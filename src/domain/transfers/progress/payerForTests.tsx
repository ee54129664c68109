import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';

/** Signs somebody in whose pockets are known, with what their hooks are rendered in. */
export async function openPayer() {
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
  const { getBankingPockets } = bankingPocketsApi.endpoints;
  await store.dispatch(getBankingPockets.initiate({ userId: 'me' }));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  return { store, wrapper };
}
