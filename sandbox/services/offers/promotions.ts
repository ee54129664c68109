import { addMonths } from 'date-fns';
import type { CouponOffer, TileOffer } from '@/domain/rewards/endpoints';
import { LIFETIME_REWARD_TRN_CODES } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { bankingUserOf } from '../banking/users/bankingUser.ts';

/** What customers are promised money for, each for one time. */
const PROMOTIONS = {
  friend: { title: 'First payment to a friend', target: 1, days: 2, least: 10_00 },
  purchases: { title: 'Five purchases', target: 5, days: 1, least: 5_00 },
  paychecks: { title: 'First paychecks', target: 2, days: 1, least: 200_00 },
};
type Promotion = keyof typeof PROMOTIONS;

const SMALL_BONUS = 5_00;
const PAYCHECK_TIERS = [
  { lower: 200, upper: 499.99, amount: 25 },
  { lower: 500, amount: 75 },
];

/** What was done before there was anything to count: some purchases, and the first paychecks of who is paid here. */
const countsOf = perCustomer(
  (customer): Record<Promotion, number> => ({
    friend: 0,
    purchases: cameWith(customer, 'vantu_banking') ? 2 : 0,
    paychecks: bankingUserOf(customer).is_paycheck_user ? PROMOTIONS.paychecks.target : 0,
  }),
);

const isOpen = (customer: Customer, promotion: Promotion) =>
  countsOf(customer)[promotion] < PROMOTIONS[promotion].target;

/** Something was done that a promotion may count; the last time it takes brings the money. */
export function countFor(customer: Customer, promotion: Promotion, cents: number) {
  const { title, days, least } = PROMOTIONS[promotion];
  if (!isOpen(customer, promotion) || cents < least) return;
  countsOf(customer)[promotion] += 1;
  if (isOpen(customer, promotion)) return;
  const tier = PAYCHECK_TIERS.findLast(({ lower }) => cents >= lower * 100);
  plan(customer, customer.clock.now() + days * DAY_IN_MS, () => {
    const checking = checkingOf(customer);
    if (!checking) return;
    book(customer, checking, {
      description: title,
      category: 'Rewards',
      trn_code: LIFETIME_REWARD_TRN_CODES.PROMOTIONS,
      source_type: 'PROMOTION',
      cents: promotion === 'paychecks' && tier ? tier.amount * 100 : SMALL_BONUS,
    });
  });
}

const punchCard = (customer: Customer, promotion: Promotion, name: string) => {
  const { target } = PROMOTIONS[promotion];
  const checked = countsOf(customer)[promotion];
  return { name, checked, target, complete: checked >= target };
};

const firstFriend = ({ clock }: Customer): CouponOffer => ({
  offer_id: 'promotion-first-friend',
  offer_title: '$5 for your first payment to a friend',
  offer_subtitle: 'Send $10 or more',
  offer_end_date: addMonths(clock.now(), 1).toISOString(),
  offer_qualification_details: [
    { order: 1, qualification_detail: 'Send a friend $10 or more with Tamlo.' },
    { order: 2, qualification_detail: 'The bonus comes within two days.' },
  ],
  terms: { link: 'https://legal.tamlo.example/promotions' },
  offer_action: 'SEND_MONEY',
});

const firstPaychecks = (customer: Customer): CouponOffer => ({
  offer_id: 'promotion-paycheck',
  offer_title: 'Up to $75 for your first paychecks',
  offer_subtitle: 'Have your pay sent to Tamlo',
  offer_end_date: addMonths(customer.clock.now(), 2).toISOString(),
  offer_qualification_details: [
    { order: 1, qualification_detail: 'Set up direct deposit and get two paychecks.' },
    { order: 2, qualification_detail: 'One bonus per customer.' },
  ],
  table_title: 'Your bonus',
  tiers: PAYCHECK_TIERS,
  punch_cards: [punchCard(customer, 'paychecks', 'Paychecks')],
  terms: { link: 'https://legal.tamlo.example/promotions', copy: 'Promotion terms' },
  offer_action: 'SET_UP_DIRECT_DEPOSIT',
});

export const promotionsOf = (customer: Customer): CouponOffer[] => [
  ...(isOpen(customer, 'friend') ? [firstFriend(customer)] : []),
  ...(isOpen(customer, 'paychecks') ? [firstPaychecks(customer)] : []),
];

export const fivePurchases = (customer: Customer): TileOffer => ({
  tile_offer_id: 'five-purchases',
  offer_eyebrow: 'This month',
  offer_title: '$5 for five purchases',
  offer_qualification_details: [
    { order: 2, qualification_detail: 'Purchases of $5 or more count.' },
    { order: 1, qualification_detail: 'Pay with your debit card five times.' },
  ],
  terms: { copy: 'Offer terms', link: 'https://legal.tamlo.example/promotions' },
  punch_cards: [punchCard(customer, 'purchases', 'Purchases')],
});
