import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { rewardsOffersApi } from '@/domain/rewards/rewardsOffersApi';
import { getOffers, getTrendingOffers } from './useRewardOffersCarouselOffers';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

async function readOffers(reply: object) {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(reply));
  const store = createStore();
  const { getRewardsOffersV2 } = rewardsOffersApi.endpoints;
  const { data } = await store.dispatch(getRewardsOffersV2.initiate({ userId: 'u-1' }));
  store.dispatch(customerLeft());
  return data;
}

test('an offers reply may hold nothing but how offers are shown', async () => {
  const offers = await readOffers({ client_display: {} });
  expect(offers).toBeDefined();
  expect(getOffers(offers)).toEqual([]);
});

test('an offer that gives a customer nothing more isn’t praised', async () => {
  const sofas = { offer_id: 'sofas', is_featured: true, offer_cap_reached: true };
  const offers = await readOffers({
    kard: { offers: [sofas, { offer_id: 'books', is_featured: true }] },
  });
  expect(getTrendingOffers(offers).map(({ id }) => id)).toEqual(['books']);
});
