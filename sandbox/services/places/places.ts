import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import {
  addressesLike,
  addressIn,
  firstLineOf,
  type KnownAddress,
  knownAddresses,
  placeIdOf,
  secondLineOf,
} from './addresses.ts';
import { mapPicture } from './mapPicture.ts';

const SOMEWHERE = knownAddresses[0] as KnownAddress;

/** Puerto Rico counts as a country of its own, without states. */
const regionOf = ({ state }: KnownAddress) =>
  state === 'PR'
    ? [{ types: ['country', 'political'], name: 'PR' }]
    : [
        { types: ['administrative_area_level_1', 'political'], name: state },
        { types: ['country', 'political'], name: 'US' },
      ];

const componentsOf = (address: KnownAddress) =>
  [
    { types: ['street_number'], name: address.number },
    { types: ['route'], name: address.street },
    { types: ['locality', 'political'], name: address.city },
    ...regionOf(address),
    { types: ['postal_code'], name: address.postalCode },
  ].map(({ types, name }) => ({ types, long_name: name, short_name: name }));

const geometryOf = ({ latitude, longitude }: KnownAddress) => ({
  location: { lat: latitude, lng: longitude },
});

/** The maps service: suggestions while an address is typed, and where an address lies. */
export const places: Service = {
  at: STAND_IN_PATHS.PLACES,
  routes: [
    openGet('/', () => ({ status: 'OK' })),
    openGet('/place/autocomplete/json', ({ query }) => ({
      status: 'OK',
      predictions: addressesLike(query.input).map((address) => ({
        place_id: placeIdOf(address),
        structured_formatting: {
          main_text: firstLineOf(address),
          secondary_text: secondLineOf(address),
        },
      })),
    })),
    openGet('/place/details/json', ({ query }) => {
      const address = knownAddresses.find((known) => placeIdOf(known) === query.place_id);
      return address
        ? { status: 'OK', result: { address_components: componentsOf(address) } }
        : { status: 'NOT_FOUND' };
    }),
    openGet('/place/findplacefromtext/json', ({ query }) => ({
      status: 'OK',
      candidates: [
        {
          name: query.input,
          types: [query.input, 'point_of_interest'],
          business_status: 'OPERATIONAL',
          opening_hours: { open_now: true },
          user_ratings_total: 120,
          geometry: geometryOf(SOMEWHERE),
        },
      ],
    })),
    openGet('/staticmap', mapPicture),
    openGet('/geocode/json', ({ query }) => ({
      status: 'OK',
      results: [addressIn(query.address) ?? SOMEWHERE].map((address) => ({
        formatted_address: `${firstLineOf(address)}, ${secondLineOf(address)}`,
        geometry: geometryOf(address),
      })),
    })),
  ],
};
