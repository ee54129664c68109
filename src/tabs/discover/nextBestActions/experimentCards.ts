/*
 * Holds two tables of card rules, keyed by the variant of an experiment: one leads wallet
 * customers to a checking account, the other leads checking customers to the paid tier. A rule's
 * isFor decides whether the card suits the customer, and its card function builds the content, so
 * a customer in a variant may still get no card. The wallet cards act through offerChecking with a
 * trigger of their own, while the Plus cards written out here carry a route.
 */
import { PICTURES } from '@/components/discover/pictures';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { mayBeOfferedPlus } from '@/domain/banking/mayBeOfferedPlus';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
  toAPY,
} from '@/domain/banking/pockets/pocketInterest';
import { mayBeOfferedCreditBuilder } from '@/domain/creditBuilder/mayBeOfferedCreditBuilder';
import { mayBeOfferedChecking } from '@/domain/crossSell/mayBeOfferedChecking';
import { EXPERIMENT_CARD_IDS } from '@/domain/discover/cardDates';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { getPointsToDollar, POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import type { NextBestAction } from './NextBestAction';
import { gasForChecking, plusCard } from './productCards';
import './strings';

/**
 * Used as a computed key in the analytics of all three wallet cards, so that their values land in
 * one property.
 */
const VARIANT = 'VCValuePropVariant';

/** Which words bring customers of the wallet to the checking account, by the variant of the flag. */
export const walletExperimentCards: Record<string, NextBestAction> = {
  variation_a: {
    // Exactly the minimum redemption amount is enough. Customers with cameFromWallet set are left
    // out, whatever their points.
    isFor: (customer) =>
      mayBeOfferedChecking(customer) &&
      customer.points >= POINTS_MIN_REDEMPTION_AMOUNT &&
      !customer.cameFromWallet,
    card: ({ points }, { offerChecking }) => {
      // The header names the customer's own balance in money. hasCents then tells the formatter
      // whether this amount has cents, so whole and broken amounts can be written differently.
      const dollars = getPointsToDollar(points);
      return {
        id: EXPERIMENT_CARD_IDS.VANTU_CASH_CLAIM_YOUR_CARD,
        analytics: ['VantuCashCardVariant', { [VARIANT]: 'ClaimYourCash' }],
        brandEyebrow: 'vantucash',
        product: 'Cash',
        header: templateTs1('tamloVantuCashAddHeader', {
          reward: toCurrencyFormat(dollars, hasCents(dollars)),
        }),
        subheader: templateTs1('tamloVantuCashAddSubheader'),
        imageSource: PICTURES.cash,
        ctaText: templateTs1('tamloVantuCashAddButton'),
        // The three variants pass different triggers, so the flow behind offerChecking can tell
        // which card led there.
        ctaOnPress: () => offerChecking('DISCOVER_TAB_CLAIM_CASH'),
      };
    },
  },
  variation_b: {
    isFor: mayBeOfferedChecking,
    // Ignores the customer, since its words depend on neither points nor place.
    card: (_, { offerChecking }) => ({
      id: EXPERIMENT_CARD_IDS.TAMLO_CREDIT_BUILDER,
      analytics: ['VantuCashCardVariant', { [VARIANT]: 'CreditBuilder' }],
      brandEyebrow: 'creditbuilder',
      product: 'CreditBuilder',
      header: templateTs1('tamloCreditBuilderHeader'),
      subheader: templateTs1('tamloCreditBuilderSubheader'),
      imageSource: PICTURES.creditBuilder,
      ctaText: templateTs1('tamloCreditBuilderButton'),
      ctaOnPress: () => offerChecking('DISCOVER_TAB_CREDIT_BUILDER'),
    }),
  },
  variation_c: {
    // Asks for both the place and the offer, because the card promises gas rewards that need the
    // two together.
    isFor: (customer) =>
      mayBeOfferedChecking(customer) &&
      customer.livesWhereGasPays &&
      customer.hasGasOfferForChecking,
    // gasForChecking is spread first, so the id, analytics and press handler below win over its
    // own, and the rest of its content stays.
    card: (_, { offerChecking }) => ({
      ...gasForChecking(),
      id: EXPERIMENT_CARD_IDS.TAMLO_GAS_REWARDS,
      analytics: ['VantuCashCardVariant', { [VARIANT]: 'GasRewards' }],
      ctaOnPress: () => offerChecking('DISCOVER_TAB_GAS_REWARDS'),
    }),
  },
};

/**
 * A function rather than a constant, so the button text is looked up when a card is built. Cards
 * spread it first and then override: the interest card swaps the picture, the paycheck card the
 * button text and the route.
 */
const plusBenefit = () =>
  ({
    brandEyebrow: 'vantucashplus',
    product: 'Cash',
    imageSource: PICTURES.leafCard,
    ctaText: templateTs1('vantuUpsCarouselVantuCashPlusUnlockCta'),
    route: ['MoveMoney', { screen: 'RedIdir', params: { showDisclosures: true } }],
  }) satisfies Partial<DiscoverCarouselCard>;

/** Which benefit of the paid tier brings customers of the checking account to it, in the same way. */
export const plusExperimentCards: Record<string, NextBestAction> = {
  // Names no benefit, and shows what the others bring.
  control: plusCard,
  variation_a: {
    // Compares with undefined, so a rate of 0 would pass; without a known rate the header would
    // have nothing to name.
    isFor: (customer) => mayBeOfferedPlus(customer) && customer.plusApy !== undefined,
    // The default is there for the type, as isFor has already turned away customers whose rate is
    // undefined.
    card: ({ plusApy = 0 }) => ({
      ...plusBenefit(),
      id: 'value-prop-interest',
      analytics: ['PlusCardVariant', { Variant: 'APY' }],
      header: templateTs1('vantuUpsCarouselVantuPlusInterestHeader', { apy: toAPY(plusApy) }),
      subheader: templateTs1('vantuUpsCarouselVantuPlusInterestSubHeader'),
      imageSource: PICTURES.autosave,
    }),
  },
  variation_b: {
    isFor: mayBeOfferedPlus,
    // Keeps the picture, button and route of plusBenefit and adds its own id, analytics and words.
    card: () => ({
      ...plusBenefit(),
      id: 'value-prop-overdraft',
      analytics: ['PlusCardVariant', { Variant: 'OD' }],
      header: templateTs1('vantuUpsCarouselVantuPlusOverdraftHeader'),
      subheader: templateTs1('vantuUpsCarouselVantuPlusOverdraftSubHeader'),
    }),
  },
  variation_c: {
    // Customers who already have isPaidHere set are left out, as the card is about bringing the
    // paycheck here.
    isFor: ({ isPaidHere }) => !isPaidHere,
    needs: ['DIRECT_DEPOSIT'],
    // Replaces the button and route of plusBenefit, since this card leads to DirectDeposit rather
    // than to the RedIdir screen.
    card: () => ({
      ...plusBenefit(),
      id: 'value-prop-paycheck',
      analytics: ['PlusCardVariant', { Variant: 'EarlyPay' }],
      header: templateTs1('vantuUpsCarouselVantuCashPaycheckHeader'),
      subheader: templateTs1('vantuUpsCarouselVantuCashPaycheckSubHeader'),
      ctaText: templateTs1('vantuUpsCarouselVantuCashPaycheckCta'),
      route: ['MoveMoney', { screen: 'DirectDeposit' }],
    }),
  },
  variation_d: {
    isFor: mayBeOfferedPlus,
    // The default steps in when grovaneOffer is undefined and is worded from CASH_PLUS_PERCENT; a
    // customer's own offer is quoted as it is. The subheader takes its cap from a constant too, so
    // the texts follow when the terms change.
    card: ({
      grovaneOffer = templateTs1('plusCashBackAtGrovane', { percent: CASH_PLUS_PERCENT }),
    }) => ({
      ...plusBenefit(),
      id: 'value-prop-grovane',
      analytics: ['PlusCardVariant', { Variant: 'GRV' }],
      header: templateTs1('vantuUpsCarouselVantuPlusGrovaneHeader', { cashback: grovaneOffer }),
      subheader: templateTs1('vantuUpsCarouselVantuPlusGrovaneSubHeader', {
        cashbackCap: toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false),
      }),
    }),
  },
  variation_e: {
    isFor: mayBeOfferedCreditBuilder,
    // Doesn't build on plusBenefit, because brand, product, picture and route all belong to
    // CreditBuilder here.
    card: () => ({
      id: EXPERIMENT_CARD_IDS.DD_VALUE_PROP_EXP_CREDIT_BUILDER,
      analytics: ['PlusCardVariant', { Variant: 'CB' }],
      brandEyebrow: 'creditbuilder',
      product: 'CreditBuilder',
      header: templateTs1('vantuUpCarouselCreditBuilderHeader'),
      subheader: templateTs1('vantuUpCarouselCreditBuilderAltSubHeader'),
      imageSource: PICTURES.creditBuilder,
      ctaText: templateTs1('learnMore'),
      route: [
        'CreditBuilderOnboarding',
        {
          screen: 'OnboardingCreditBuilderScreen',
          params: { hostScreen: 'Discover', isValueProp: true },
        },
      ],
    }),
  },
};
