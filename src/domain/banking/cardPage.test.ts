/*
 * Checks the query string of the card page's address: what gets encoded, what goes in as it came,
 * and what stands in for missing fields.
 */
import { getCardWebViewUri } from './cardPage';

test('nothing in a name or a state ends a field of the card page’s address', () => {
  const query = (page: Parameters<typeof getCardWebViewUri>[0]) =>
    getCardWebViewUri(page).split('?')[1];
  expect(
    query({
      cardState: 'ON HOLD',
      name: 'Ann & Bo',
      clientAccessToken: 'a%2Fb',
      fontColor: '#00354A',
    }),
  ).toBe(
    'background_color=&card_state=ON%20HOLD&client_access_token=a%2Fb&name=Ann%20%26%20Bo&card_product_token=&font_color=%2300354A',
  );
  // Fields without a value stay in the address, empty, except for the font color.
  expect(query({})).toMatch(/name=&card_product_token=&font_color=white$/);
});
