/*
 * Checks that the cards follow the benefits in the shared constants and that pictures repeat after
 * the third.
 */
import { renderHook } from '@testing-library/react-native';
import { useCryptoCrossSellCards } from './useCryptoCrossSellCards';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with mock.
 */
const mockPromo: { benefits?: { title: string; details: string }[] } = {};
jest.mock('@/core/api/sharedConstants/sharedConstantsApi', () => ({
  useGetConstantsQuery: () => ({
    data: { crypto: { crypto_xsell_promo_interstitial: mockPromo } },
  }),
}));

test('pictures begin again where there are more reasons than pictures', async () => {
  const { result, rerender } = await renderHook(useCryptoCrossSellCards);
  expect(result.current).toEqual([]);

  // Changes the object the mocked query already returns, so the rerender picks it up.
  mockPromo.benefits = ['a', 'b', 'c', 'd', 'e'].map((title) => ({ title, details: `${title}!` }));
  await rerender(undefined);
  const [first, second, third, fourth, fifth] = result.current.map((card) =>
    card.type === 'icon' ? card.icon : undefined,
  );
  expect([fourth, fifth]).toEqual([first, second]);
  expect(third).not.toEqual(first);
  expect(result.current[4]).toMatchObject({
    title: 'e',
    description: 'e!',
    testID: 'crypto-cross-sell-card-5',
  });
});
