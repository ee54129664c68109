import type { Coordinates } from '@/core/store/slices/userSlice';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  OFFERS_BASE_URL,
  OFFERS_PATHS,
  type UpsideOffer,
  type UpsideOffersReply,
} from '../../../src/domain/rewards/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const MILES_PER_DEGREE = 69;

const offGas = (price: number, off: number) => [
  { grade: 'Regular', fuelSignPrice: { amount: price }, discountPerGallon: { amount: off } },
];

type Merchant = [
  name: string,
  UpsideOffer['offer_category'],
  miles: number,
  UpsideOffer['discounts'],
];

const MERCHANTS: Merchant[] = [
  ['Ridgeway Fuel', 'GAS', 2.4, offGas(3.19, 0.25)],
  ['Lark & Loaf Bakery', 'RESTAURANT', 1.1, [{ percentOff: 0.12 }]],
  ['Northline Gas', 'GAS', 0.6, offGas(3.29, 0.14)],
  ['Corner Pantry', 'CONVENIENCE_STORE', 1.8, [{ percentOff: 0.08 }]],
];

/** Wherever the customer is, the same merchants lie to the north. */
const offersNear = ({ latitude, longitude }: Coordinates): UpsideOffer[] =>
  MERCHANTS.map(([merchant_name, offer_category, proximity, discounts], index) => ({
    offer_id: `offer-${index + 1}`,
    offer_category,
    merchant_name,
    proximity,
    discounts,
    isActive: false,
    location: {
      uuid: `site-${index + 1}`,
      geolocation: { latitude: latitude + proximity / MILES_PER_DEGREE, longitude },
    },
  }));

function readPosition(text = ''): Coordinates | undefined {
  try {
    const { latitude, longitude } = JSON.parse(text);
    return [latitude, longitude].every(Number.isFinite) ? { latitude, longitude } : undefined;
  } catch {
    return undefined;
  }
}

/** Cash back at places nearby. */
export const offers: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${OFFERS_BASE_URL}`,
  routes: [
    get<UpsideOffersReply>(OFFERS_PATHS.UPSIDE_OFFERS, ({ query }) => {
      const position = readPosition(query.q);
      if (!position) throw typeError(400, 'INVALID_POSITION');
      return { offers: offersNear(position) };
    }),
  ],
};
