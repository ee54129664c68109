import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import * as platform from '@/platform/bankLinking/openBankLinking';
import * as systemLinks from '@/platform/links/systemLinks';
import { endBankTrip, keepBankTrip } from './bankTrip';
import { useBankSession } from './useBankSession';

const PAGE = { name: 'Plaid', params: { action: 'LINK' } };

/** Tells with which token a bank is linked on a page that this customer opens. */
async function openPage(userId: string) {
  const store = createStore();
  store.dispatch(updateUserId(userId));
  const open = jest.spyOn(platform, 'openBankLinking').mockResolvedValue({ type: 'exit' });
  const { result, unmount } = await renderHook(useBankSession, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return {
    leave: unmount,
    async link() {
      await result.current('new');
      return open.mock.lastCall?.[0].linkToken;
    },
  };
}

beforeEach(async () => {
  const home = { name: 'Home', state: { index: 0, routes: [PAGE] } };
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [home] } as never);
  jest.spyOn(systemLinks, 'getLaunchLink').mockResolvedValue('link/banking/return-from-bank?a=1');
  await keepBankTrip('ana', 'begun');
  expect(await endBankTrip('ana')).toEqual(PAGE);
});

test('whom the bank has led back goes on with their session, once', async () => {
  const page = await openPage('ana');
  expect(await page.link()).toBe('begun');
  expect(await page.link()).toBe('new');
});

test('whoever comes to link a bank after them begins anew', async () => {
  expect(await (await openPage('ben')).link()).toBe('new');
});

test('so do they themselves, once they have left the page', async () => {
  await (await openPage('ana')).leave();
  expect(await (await openPage('ana')).link()).toBe('new');
});
