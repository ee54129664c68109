import { createStore } from '@/core/store/createStore';
import { getNetworkState } from '@/platform/networkState';
import { showNetworkAwareError } from './network';

jest.mock('@/platform/networkState');

test.each([
  [{ isInternetReachable: true }, 'Something went wrong'],
  [{ isInternetReachable: false }, 'You’re offline'],
  [{}, 'You’re offline'],
])('with the network at %j the modal says "%s"', async (state, header) => {
  jest.mocked(getNetworkState).mockResolvedValue(state);
  const store = createStore();
  await store.dispatch(showNetworkAwareError());
  expect(store.getState().app.errorModal).toMatchObject({ isVisible: true, headerText: header });
});
