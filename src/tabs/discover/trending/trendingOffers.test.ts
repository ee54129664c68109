import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { rewardsOffersApi } from '@/domain/rewards/rewardsOffersApi';
import { getOffers } from './useRewardOffersCarouselOffers';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test('an offers reply may hold nothing but how offers are shown', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ client_display: {} }));
  const store = createStore();
  const { getRewardsOffersV2 } = rewardsOffersApi.endpoints;
  const { data } = await store.dispatch(getRewardsOffersV2.initiate({ userId: 'u-1' }));
  expect(data).toBeDefined();
  expect(getOffers(data)).toEqual([]);
  store.dispatch(customerLeft());
});
