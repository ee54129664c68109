import { addHours, isSameDay } from 'date-fns';
import type { Coordinates } from '@/core/store/slices/userSlice';
import type { UpsideClaim, UpsideOffer } from '@/domain/rewards/endpoints';
import { DAILY_LIMIT_REACHED } from '../../../src/domain/rewards/endpoints.ts';
import { LIFETIME_REWARD_TRN_CODES } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { logoOf } from '../points/logoOf.ts';
import type { CashBack } from './cashBack.ts';
import { isAt, type Purchase } from './rewardsOffers.ts';

const MILES_PER_DEGREE = 69;
const HOURS_TO_USE = 4;
const MOST_CLAIMS_A_DAY = 3;

const offGas = (regular: number, off: number) =>
  ['Regular', 'Midgrade', 'Premium'].map((grade, step) => ({
    grade,
    fuelSignPrice: { amount: regular + step * 0.3 },
    discountPerGallon: { amount: off },
  }));

type Merchant = [
  name: string,
  category: UpsideOffer['offer_category'],
  miles: number,
  discounts: UpsideOffer['discounts'],
  /** The number of the offer that is claimed along with it. */
  next?: number,
];

const MERCHANTS: Merchant[] = [
  ['Ridgeway Fuel', 'GAS', 2.4, offGas(3.19, 0.25), 3],
  ['Lark & Loaf Bakery', 'RESTAURANT', 1.1, [{ percentOff: 0.12 }]],
  ['Northline Gas', 'GAS', 0.6, offGas(3.29, 0.14)],
  ['Corner Pantry', 'CONVENIENCE_STORE', 1.8, [{ percentOff: 0.08 }]],
  ['Harbor Gas', 'GAS', 3.1, offGas(3.09, 0.09)],
  ['Copper Kettle Diner', 'RESTAURANT', 2.2, [{ detailText: 'A free coffee' }]],
];

const claimsOf = perCustomer(() => ({
  /** When each claim runs out, in milliseconds, by the offer's id. */
  until: new Map<string, number>(),
  days: [] as number[],
}));

const isClaimed = (customer: Customer, offerId: string): boolean =>
  (claimsOf(customer).until.get(offerId) ?? 0) > customer.clock.now();

/** Wherever the customer is, the same merchants lie around them. */
export const offersNear = (
  customer: Customer,
  { latitude, longitude }: Coordinates,
): UpsideOffer[] =>
  MERCHANTS.map(([merchant_name, offer_category, proximity, discounts, next], index) => {
    const offer_id = `offer-${index + 1}`;
    const until = claimsOf(customer).until.get(offer_id) ?? 0;
    const isActive = isClaimed(customer, offer_id);
    return {
      offer_id,
      offer_category,
      merchant_name,
      merchant_logo_url: logoOf(merchant_name),
      proximity,
      discounts,
      isActive,
      offer_generated_expires_time: isActive ? new Date(until).toISOString() : undefined,
      consecutive_offer: next
        ? { offer_id: `offer-${next}`, merchant_name: MERCHANTS[next - 1]?.[0] ?? '' }
        : undefined,
      location: {
        uuid: `site-${index + 1}`,
        geolocation: {
          latitude: latitude + (Math.cos(index) * proximity) / MILES_PER_DEGREE,
          longitude: longitude + (Math.sin(index) * proximity) / MILES_PER_DEGREE,
        },
      },
    };
  });

export function claim(
  customer: Customer,
  { upside_offer_id, upside_location_id, additional_offers = [] }: UpsideClaim,
) {
  const number = Number(upside_offer_id.replace('offer-', ''));
  if (!MERCHANTS[number - 1] || upside_location_id !== `site-${number}`) {
    throw notFound('OFFER_NOT_FOUND');
  }
  const { until, days } = claimsOf(customer);
  const now = customer.clock.now();
  if (days.filter((day) => isSameDay(day, now)).length >= MOST_CLAIMS_A_DAY) {
    throw typeError(409, DAILY_LIMIT_REACHED);
  }
  days.push(now);
  for (const id of [upside_offer_id, ...additional_offers]) {
    until.set(id, addHours(now, HOURS_TO_USE).getTime());
  }
}

export const release = (customer: Customer, offerId: string) => {
  claimsOf(customer).until.delete(offerId);
};

/** A claim is good for one purchase. Nobody knows the grade that was pumped, so regular counts. */
export const takeClaimedOffers = (customer: Customer, purchase: Purchase): CashBack[] =>
  MERCHANTS.flatMap(([name, , , [discount]], index) => {
    const offerId = `offer-${index + 1}`;
    if (!isAt(purchase, name) || !isClaimed(customer, offerId)) return [];
    release(customer, offerId);
    const { fuelSignPrice, discountPerGallon, percentOff = 0 } = discount ?? {};
    const isGas = fuelSignPrice !== undefined && discountPerGallon !== undefined;
    const percentage = isGas ? discountPerGallon.amount / fuelSignPrice.amount : percentOff;
    return {
      cents: Math.round(purchase.cents * percentage),
      trn_code: LIFETIME_REWARD_TRN_CODES.UPSIDE_FUNDING,
      ...(isGas ? { is_gas_reward: true } : { percentage }),
    };
  });
