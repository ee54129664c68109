import type { BoostMetadata } from '@/domain/points/endpoints';
import { LIFETIME_REWARD_TRN_CODES as CODES } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book, type Entry, entriesOf, replaceEntry } from '../banking/ledger/ledger.ts';
import { checkingOf } from '../banking/pockets/pockets.ts';
import { campaignsOf, setCampaignActive } from '../points/campaigns.ts';
import { takeBack } from '../points/ledger.ts';
import { earnByPurchase, pointsFor } from '../points/purchasePoints.ts';
import { takeUpToCap } from './offerCaps.ts';
import {
  GROVANE_CAP,
  grovaneMonthOf,
  isAt,
  LEAST_SPENT,
  type Purchase,
  rewardsOffersOf,
  takeLimitedOffer,
} from './rewardsOffers.ts';
import { takeClaimedOffers } from './upsideOffers.ts';

/** What one offer gives back for a purchase. */
export type CashBack = {
  cents: number;
  trn_code: string;
  /** A fraction of what was paid. */
  percentage?: number;
  is_gas_reward?: boolean;
};

/** Takes from each offer that the app shows as being on. One that is for a single purchase is used up. */
type Take = (customer: Customer, purchase: Purchase) => CashBack[];

function share({ cents }: Purchase, trn_code: string, percentage = 0, boost?: BoostMetadata) {
  const boosted = percentage * ((boost?.active && boost.multiplier) || 1);
  return { cents: Math.round(cents * boosted), trn_code, percentage: boosted };
}

const takeAutomatic: Take = (customer, purchase) =>
  rewardsOffersOf(customer)
    .kard.offers.filter(({ merchant_name }) => isAt(purchase, merchant_name))
    .filter(({ offer_id }) => purchase.cents >= toCents(LEAST_SPENT[offer_id] ?? 0))
    .map(({ offer_id, offer_cap, reward_type, user_reward_amount = 0 }) => {
      const given =
        reward_type === 'PERCENT'
          ? share(purchase, CODES.KARD_FUNDING, user_reward_amount)
          : { cents: toCents(user_reward_amount), trn_code: CODES.KARD_FUNDING };
      return { ...given, cents: takeUpToCap(customer, offer_id, offer_cap, given.cents) };
    });

const takeChosen: Take = (customer, purchase) =>
  rewardsOffersOf(customer)
    .vantu_tap.offers.filter((offer) => offer.is_active && isAt(purchase, offer.merchant_name))
    .map(({ offer_id, offer_cap, percentage }) => {
      const given = share(purchase, CODES.VANTU_TAP_OFFERS, percentage);
      return { ...given, cents: takeUpToCap(customer, offer_id, offer_cap, given.cents) };
    });

const takeLimited: Take = (customer, purchase) =>
  rewardsOffersOf(customer)
    .exploding.explodingOffers.filter(({ offer_title }) => isAt(purchase, offer_title))
    .map(({ offer_id, percentage }) => {
      takeLimitedOffer(customer, offer_id);
      return share(purchase, CODES.REWARDS, percentage);
    });

const takeSwitchedOn: Take = (customer, purchase) =>
  (campaignsOf(customer).vantu_tap_tiles ?? [])
    .filter(({ title, is_active }) => is_active && isAt(purchase, title))
    .map(({ campaign_id, payout_details, boost_metadata }) => {
      setCampaignActive(customer, campaign_id, false);
      const percentage = (payout_details?.amount ?? 0) / 100;
      return share(purchase, CODES.VANTU_TAP_OFFERS, percentage, boost_metadata);
    });

const takeGrovane: Take = (customer, purchase) => {
  const { grovane_offer } = rewardsOffersOf(customer);
  if (!grovane_offer?.is_enrolled || !isAt(purchase, 'Grovane')) return [];
  const percentage = Number.parseFloat(grovane_offer.reward_program) / 100;
  const boost = campaignsOf(customer).grovane_promos?.[0]?.boost_metadata;
  const given = share(purchase, CODES.GROVANE_3_PERCENT_REWARDS, percentage, boost);
  const cents = takeUpToCap(customer, grovaneMonthOf(customer), GROVANE_CAP, given.cents);
  return [{ ...given, cents }];
};

const TAKES = [
  takeAutomatic,
  takeChosen,
  takeLimited,
  takeSwitchedOn,
  takeGrovane,
  takeClaimedOffers,
];

type Kept = { kept: number; before: number };

/** For the part of a purchase that isn't given back: by its rate, or else several refunds would round a cent away. */
const cashBackFor = ({ kept, before }: Kept, given: number, percentage?: number): number =>
  percentage === undefined
    ? Math.round((given * kept) / before)
    : Math.min(given, Math.round(kept * percentage));

/** What the app promised for a purchase with the debit card comes once the shop has settled it. */
export function rewardPurchase(
  customer: Customer,
  { trn_id, description: merchant, category, amount }: Entry,
) {
  const cents = toCents(amount);
  const offers = TAKES.flatMap((take) => take(customer, { merchant, cents })).filter(
    (given) => given.cents > 0,
  );
  plan(customer, customer.clock.now() + DAY_IN_MS, () => {
    const purchase = entriesOf(customer).find((entry) => entry.trn_id === trn_id);
    const checking = checkingOf(customer);
    if (!purchase || !checking) return;
    const kept = cents - (purchase.refundedCents ?? 0);
    const rewards = offers.flatMap(({ cents: promised, trn_code, ...reward }) => {
      const given = cashBackFor({ kept, before: cents }, promised, reward.percentage);
      if (given === 0) return [];
      const cashBack = book(customer, checking, {
        description: 'Cash back',
        category: 'Rewards',
        trn_code,
        source_type: 'PROMOTION',
        client_display: { title: 'Cash back', description: merchant },
        originatingId: trn_id,
        cents: given,
      });
      return [{ ...reward, amount: toDollars(given), linked_transaction_id: cashBack.trn_id }];
    });
    const earned = earnByPurchase(customer, { merchant, category, cents: kept }, 'Cash');
    const points = earned && {
      payout: earned.entry_amount,
      linked_transaction_id: trn_id,
      linked_ledger_entry_id: earned.entry_id,
    };
    replaceEntry(customer, purchase, [{ ...purchase, rewards, points: points && [points] }]);
  });
}

/** The part of a purchase that is given back takes its part of the cash back and the points along. */
export function takeBackRewards(customer: Customer, trnId: string, cents: number) {
  const purchase = entriesOf(customer).find(({ trn_id }) => trn_id === trnId);
  const checking = checkingOf(customer);
  if (!purchase || !checking) return;
  const { amount, refundedCents = 0, description: merchant } = purchase;
  const before = toCents(amount) - refundedCents;
  const kept = Math.max(0, before - cents);
  const rewards = purchase.rewards?.map((reward) => {
    const given = toCents(reward.amount ?? 0);
    const left = cashBackFor({ kept, before }, given, reward.percentage);
    if (left < given) {
      book(customer, checking, {
        description: 'Cash back returned',
        category: 'Rewards',
        trn_code: CODES.KARD_CLAWBACK,
        source_type: 'PROMOTION',
        client_display: { title: 'Cash back returned', description: merchant },
        originatingId: trnId,
        cents: left - given,
      });
    }
    return { ...reward, amount: toDollars(left) };
  });
  const points = purchase.points?.map((earned) => {
    const { payout = 0 } = earned;
    const left = Math.min(payout, pointsFor(kept));
    if (left < payout) takeBack(customer, payout - left, merchant);
    return { ...earned, payout: left };
  });
  replaceEntry(customer, purchase, [
    {
      ...purchase,
      refundedCents: toCents(amount) - kept,
      rewards: rewards?.filter((reward) => reward.amount > 0),
      points: points?.filter(({ payout }) => payout > 0),
    },
  ]);
}
