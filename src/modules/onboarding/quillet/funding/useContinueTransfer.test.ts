/*
 * Checks which screen and parameters a country list and the desk's note of a receiver lead to. It
 * calls the plain function directly, so the hook around it, with its queries and polling, never
 * has to render.
 */
import type { GlobalTransferCountry, QuilletRecipient } from '@/domain/globalTransfer/endpoints';
import { screenForRecipient } from './useContinueTransfer';

const countryOf = (code: string, requires_subdivision_code: boolean): GlobalTransferCountry => ({
  code,
  name: code,
  emoji: '',
  requires_subdivision_code,
  default_currency: `${code}$`,
});
/**
 * ATL is not in this list, so in the last test a known receiver there gets the same answer as no
 * receiver at all.
 */
const countries = [countryOf('MEX', false), countryOf('CAN', true)];
const toCountry = (destination_country_code: string): QuilletRecipient => ({
  destination_country_code,
  quote_by: 'RECEIVE_AMOUNT',
  amount: { value: 500 },
  service_option_code: 'WILL_CALL',
  recipient: { name: { first_name: 'Ana', last_name: 'Luna' } },
});

test.each([
  ['MEX', 'GlobalTransferQuoteScreen'],
  ['CAN', 'GlobalTransferCountrySubdivisionSelectScreen'],
])('a receiver in %s that the desk has noted leads to the %s', (code, screen) => {
  // toMatchObject lets the result hold more than this, such as destination and delivery, while
  // toEqual in the next test would fail if any params came along.
  expect(screenForRecipient(countries, toCountry(code))).toMatchObject({
    screen,
    params: { amount: { quoteBy: 'RECEIVE_AMOUNT', value: 500, currency: `${code}$` } },
  });
});

test.each([undefined, toCountry('ATL')])('without a country the customer chooses one', (known) => {
  expect(screenForRecipient(countries, known)).toEqual({
    screen: 'GlobalTransferCountrySelectScreen',
  });
});
