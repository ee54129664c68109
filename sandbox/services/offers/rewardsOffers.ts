import { addDays, format, formatISO } from 'date-fns';
import type {
  ExplodingOffer,
  RewardOffer,
  RewardsOffersV2,
  VantuTapChoice,
} from '@/domain/rewards/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { hasPlus } from '../banking/users/plusProgress.ts';
import { logoOf } from '../points/logoOf.ts';
import { isCapReached } from './offerCaps.ts';
import { fivePurchases, promotionsOf } from './promotions.ts';

const chosenBy = perCustomer(() => new Set<string>());

export type Purchase = { merchant: string; cents: number };

/** Shops add their number or place to their name, and the cashier's page takes it as it is typed. */
export const isAt = ({ merchant }: Purchase, shop: string): boolean =>
  merchant.trim().toLowerCase().startsWith(shop.toLowerCase());

/** Dollars that a purchase has to come to for an offer, by its id. */
export const LEAST_SPENT: Record<string, number> = { 'kard-trailhead': 80 };

/** Dollars that come back from any other shop, at most. */
const OFFER_CAP = 50;
/** Dollars that come back from Grovane in a month, at most. */
export const GROVANE_CAP = 150;
export const grovaneMonthOf = ({ clock }: Customer) => `grovane-${format(clock.now(), 'yyyy-MM')}`;

/** A picture of nothing in particular, as wide as a tile. */
const BANNER = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 72"><rect width="300" height="72" fill="#22577a"/><circle cx="60" cy="70" r="46" fill="#38a3a5"/><circle cx="150" cy="84" r="60" fill="#57cc99"/><circle cx="250" cy="64" r="40" fill="#80ed99"/></svg>',
)}`;

/** Some shops give cash back by themselves, others once the customer has chosen their offer. */
const shopOffer = (
  customer: Customer,
  offer_id: string,
  merchant_name: string,
  percent: number,
  more: Partial<RewardOffer> = {},
): RewardOffer => ({
  offer_id,
  merchant_name,
  merchant_logo_url: logoOf(merchant_name),
  offer_details: `${percent}% cash back at ${merchant_name}`,
  offer_end_date: formatISO(addDays(customer.clock.now(), 24), { representation: 'date' }),
  offer_qualification_details: [],
  is_active: false,
  is_featured: false,
  featured: false,
  category: 'Shopping',
  category_priority: 1,
  reward_type: 'PERCENT',
  percentage: percent / 100,
  location_type: 'INSTORE',
  locations: [],
  offer_cap: OFFER_CAP,
  offer_cap_reached: isCapReached(customer, offer_id, OFFER_CAP),
  is_redeemable_once: false,
  user_type: 'default',
  ...more,
});

const kardOffers = (customer: Customer): RewardOffer[] => [
  shopOffer(customer, 'kard-copper', 'Copper & Kiln', 7, {
    user_reward_amount: 0.07,
    location_type: 'OMNI',
    website_url: 'https://www.copperandkiln.example',
    featured: true,
    featured_priority: 2,
  }),
  shopOffer(customer, 'kard-trailhead', 'Trailhead Cycles', 0, {
    offer_details: `$10 cash back when you spend $${LEAST_SPENT['kard-trailhead']}`,
    reward_type: 'AMOUNT',
    user_reward_amount: 10,
    location_type: 'ONLINE',
    website_url: 'https://www.trailhead.example',
  }),
  shopOffer(customer, 'kard-pharmacy', 'Elm Street Pharmacy', 4, {
    user_reward_amount: 0.04,
    featured: true,
    featured_priority: 4,
  }),
];

const QUALIFICATION = [
  { order: 2, qualification_detail: 'Up to $50 cash back.' },
  { order: 1, qualification_detail: 'Pay with your debit card before the offer ends.' },
];

const vantuTapOffers = (customer: Customer): RewardOffer[] =>
  [
    shopOffer(customer, 'choose-books', 'Juniper Books', 10, {
      priority: 1,
      featured: true,
      banner_img_url: BANNER,
      pillbox_text: 'New',
      stats: { activation_count: 2480 },
      offer_qualification_details: QUALIFICATION,
    }),
    shopOffer(customer, 'choose-market', 'Harbor Street Market', 5, {
      priority: 2,
      should_count_down: true,
      offer_end_date: formatISO(addDays(customer.clock.now(), 1), { representation: 'date' }),
      stats: { activation_count: 160 },
      offer_qualification_details: QUALIFICATION,
    }),
  ].map((offer) => ({
    ...offer,
    is_active: chosenBy(customer).has(offer.offer_id),
  }));

export function chooseOffer(customer: Customer, { offer_id, is_active }: VantuTapChoice) {
  if (!vantuTapOffers(customer).some((offer) => offer.offer_id === offer_id)) {
    throw notFound('OFFER_NOT_FOUND');
  }
  if (is_active) chosenBy(customer).add(offer_id);
  else chosenBy(customer).delete(offer_id);
}

const limitedTakenBy = perCustomer(() => new Set<string>());

/** Everybody has it once. */
export const takeLimitedOffer = (customer: Customer, offerId: string) => {
  limitedTakenBy(customer).add(offerId);
};

const limitedOffers = (customer: Customer): ExplodingOffer[] =>
  [
    {
      offer_id: 'first-hundred',
      offer_title: 'Cinema Lumen',
      offer_end_datetime: addDays(customer.clock.now(), 2).toISOString(),
      merchant_logo_url: logoOf('Cinema Lumen'),
      priority: 3,
      remaining_entries: 37,
      offer_details: '20% cash back for the first 100 people',
      category: 'Entertainment',
      percentage: 0.2,
    },
  ].filter(({ offer_id }) => !limitedTakenBy(customer).has(offer_id));

/** Offers on what is paid with the debit card, so there are none without one. */
export function rewardsOffersOf(customer: Customer): RewardsOffersV2 {
  const isHolder = holdsChecking(customer);
  const isPlus = hasPlus(customer);
  const forHolders = <Offer>(offers: Offer[]) => (isHolder ? offers : []);
  return {
    client_display: isHolder
      ? {
          upside_promo_tile: {
            headerV2: 'Cash back on *gas and food nearby',
            display_sections: ['MORE_FROM_VANTU'],
          },
        }
      : { crosssell_gas_rewards_tile: { headerV2: 'Cash back on gas' } },
    kard: { offers: forHolders(kardOffers(customer)) },
    vantu_tap: { offers: forHolders(vantuTapOffers(customer)) },
    exploding: { explodingOffers: forHolders(limitedOffers(customer)) },
    locked: {
      lockedOffers: forHolders(
        isPlus
          ? []
          : [
              {
                linked_offer_id: 'plus-grovane',
                merchant_name: 'Grovane',
                offer_text: '3% cash back with Cash plus',
                merchant_logo_url: logoOf('Grovane'),
                priority: 4,
                category: 'Shopping',
                percentage: 0.03,
              },
            ],
      ),
    },
    grovane_offer: isHolder
      ? {
          offer_id: 'grovane-cash-back',
          offer_details: '3% cash back',
          merchant_name: 'Grovane',
          merchant_logo_url: logoOf('Grovane'),
          reward_program: '3%',
          is_enrolled: isPlus,
          offer_cap_reached: isCapReached(customer, grovaneMonthOf(customer), GROVANE_CAP),
          category: 'Shopping',
        }
      : undefined,
    tile_offers: forHolders([fivePurchases(customer)]),
    promotions: forHolders(promotionsOf(customer)),
  };
}
