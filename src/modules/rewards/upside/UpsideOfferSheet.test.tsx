/*
 * Runs the sheet against a real store and a stubbed fetch. The list first holds the offer and then
 * comes back empty; closeSheet may be called only after the second read, and no toast may show.
 */
import { act } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { positionQuery, upsideOffersApi } from '@/domain/rewards/upsideOffersApi';
import { UpsideOfferSheet } from './UpsideOfferSheet';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
// Only the hook is replaced, so that the test can hand in its own show and watch it.
jest.mock('vantu-ui/organisms/toast/useToast', () => ({
  ...jest.requireActual('vantu-ui/organisms/toast/useToast'),
  useToast: jest.fn(),
}));

const HERE = { latitude: 40.7, longitude: -74 };

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

test('the sheet of an offer that is over closes, and claims nothing to have been done', async () => {
  const show = jest.fn();
  jest.mocked(useToast).mockReturnValue({ show } as never);
  // The stub reads this variable at each call, so a new list assigned later is what the next read
  // gets.
  let offers = [{ offer_id: 'gas', merchant_name: 'Harbor Gas' }];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ offers }));
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const readOffers = () =>
    act(async () => {
      // forceRefetch gets past the result cached by an earlier read. The arguments have to lead to
      // the cache entry that the sheet watches, or the sheet wouldn't notice the new list.
      await store.dispatch(
        upsideOffersApi.endpoints.getUpsideOffers.initiate(
          { userId: 'me', q: positionQuery(HERE) },
          { subscribe: false, forceRefetch: true },
        ),
      );
      // Time stands still under fake timers, so work that waits on a short one needs this push
      // before the expectations.
      await jest.advanceTimersByTimeAsync(20);
    });
  const closeSheet = jest.fn();
  await renderInKit(
    <Provider store={store}>
      <UpsideOfferSheet
        actionSheetRef={createRef()}
        offerId="gas"
        near={HERE}
        closeSheet={closeSheet}
      />
    </Provider>,
  );
  await readOffers();
  expect(closeSheet).not.toHaveBeenCalled();

  offers = [];
  await readOffers();
  expect(closeSheet).toHaveBeenCalledTimes(1);
  expect(show).not.toHaveBeenCalled();
});
