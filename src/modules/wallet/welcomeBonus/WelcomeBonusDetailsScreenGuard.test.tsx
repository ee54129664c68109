/*
 * Checks where the guard ends up for different answers of the campaigns request. The store and the
 * API code are real, while fetch, the session, the page and landOn are replaced. The last two only
 * note a place in a shared set, which each case clears first and compares at the end.
 */
import { render, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { WelcomeBonusDetailsScreenGuard } from './WelcomeBonusDetailsScreenGuard';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));
type GuardProps = ComponentProps<typeof WelcomeBonusDetailsScreenGuard>;

/**
 * Jest moves the mocks above the imports and lets their factories refer only to outside variables
 * whose names start with "mock", so the prefix must stay. A set also keeps repeated renders from
 * counting twice.
 */
const mockPlaces = new Set<string>();
jest.mock('./WelcomeBonusDetailsScreen', () => ({
  WelcomeBonusDetailsScreen: () => void mockPlaces.add('the page'),
}));
jest.mock('@/core/navigation/landOn', () => ({
  landOn: (_: unknown, { params }: { params: { screen: string } }) => mockPlaces.add(params.screen),
}));

/**
 * Has no interstitial, which is enough because the page itself is mocked.
 */
const bonus = { campaign_id: 'bonus', title: '', subtitle: '', logo_url: '', end_time_utc: '' };

test.each([
  ['stays with a bonus', { welcome_bonus: [bonus] }, 200, false, 'the page'],
  ['goes to the wallet without one', {}, 200, false, 'WalletTab'],
  ['goes to the wallet when it can’t be read', {}, 400, false, 'WalletTab'],
  ['goes back to the checkout it was opened from', {}, 200, true, 'WalletEcomScreen'],
])('the page about the bonus %s', async (_, campaigns, status, isEcom, place) => {
  mockPlaces.clear();
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json(campaigns, { status }));
  const store = createStore();
  store.dispatch(updateUserId('me'));
  // The navigation can be empty, since only the mocked landOn and page receive it.
  const props = { navigation: {}, route: { params: { isEcom } } } as unknown as GuardProps;
  const { unmount } = await render(
    <Provider store={store}>
      <WelcomeBonusDetailsScreenGuard {...props} />
    </Provider>,
  );
  await waitFor(() => expect(fetched).toHaveBeenCalled());
  // The whole set is compared, so a case fails if the guard shows the page and also leaves, not
  // only if it picks the wrong place.
  await waitFor(() => expect([...mockPlaces]).toEqual([place]));
  // Its cache would keep the test running.
  await unmount();
  store.dispatch(vantuHaldenApi.util.resetApiState());
});
