/*
 * Checks that the merchant card follows its address: hidden without one, shown for a place that is
 * found, and gone again for one that is not. One component is drawn anew with different addresses
 * over one store, while a stubbed fetch answers the geocoding and counts the requests.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { MerchantDetails } from './MerchantDetails';

const KNOWN = { address1: '1 Known Street', city: 'Portland' };
const UNKNOWN = { address1: '2 Unknown Street', city: 'Portland' };

const card = () => screen.queryByTestId('merchant-details-card');

test('a shop shows on the map of its own address, asked for once, or not at all', async () => {
  const fetching = jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    // The match minds capitals: "1 Known Street" contains "Known", while "2 Unknown Street" has
    // only a small "known" and so gets an empty result.
    const isKnown = new URL((request as Request).url).searchParams
      .get('address')
      ?.includes('Known');
    const location = { lat: 45.5, lng: -122.6 };
    return Response.json({ results: isKnown ? [{ geometry: { location } }] : [] });
  });
  // One store serves all the drawings, since the answers are cached in it; a new one for each
  // would ask again for the first address.
  const store = createStore();
  const shop = (posGeo?: typeof KNOWN) => (
    <Provider store={store}>
      <MerchantDetails posGeo={posGeo} merchantName="Lark & Loaf" />
    </Provider>
  );
  const { rerender } = await renderInKit(shop());
  expect(card()).toBeNull();
  expect(fetching).not.toHaveBeenCalled();

  await rerender(shop(KNOWN));
  expect(await screen.findByTestId('mini-map')).toBeOnTheScreen();
  await rerender(shop(UNKNOWN));
  // Checked before the second answer is awaited: the first shop's map must be gone as soon as the
  // address changes.
  expect(card()).toBeNull();
  // Once the skeleton has gone the answer is in, so the next check covers the outcome and not the
  // wait.
  await waitFor(() => expect(screen.queryByTestId('merchant-details-card-skeleton')).toBeNull());
  expect(card()).toBeNull();
  await rerender(shop(KNOWN));
  expect(screen.getByTestId('mini-map')).toBeOnTheScreen();
  // Two addresses make two requests; going back to the first is answered from the cache.
  expect(fetching).toHaveBeenCalledTimes(2);
});
