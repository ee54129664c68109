/*
 * Holds one rule for each large tile: isFor decides from the customer whether it is offered, and
 * card builds it from the same customer and the actions a press can start. Conditions shared with
 * other parts of the app are imported from the domain modules, and the rules here only add what
 * matters for a tile. Cards are built only from what they are handed, apart from texts, image
 * addresses and the clock. The list at the end puts the rules in order, so a new rule has no
 * effect until it is added there.
 */
import { readDate } from '@/core/dates/readDate';
import { toCurrencyFormat, toCurrencyFormatFromPennies } from '@/core/format/currency';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { mayBeOfferedPlus } from '@/domain/banking/mayBeOfferedPlus';
import { CASH_PLUS_PERCENT, toAPY } from '@/domain/banking/pockets/pocketInterest';
import {
  hasScoreToBuild,
  mayBeOfferedCreditBuilder,
} from '@/domain/creditBuilder/mayBeOfferedCreditBuilder';
import {
  mayBeOfferedCreditCard,
  mayBeOfferedGrovaneMembership,
} from '@/domain/creditCard/mayBeOfferedCreditCard';
import { mayBeOfferedCreditScore } from '@/domain/creditInsights/mayBeOfferedCreditScore';
import { mayBeOfferedChecking } from '@/domain/crossSell/mayBeOfferedChecking';
import { mayBePromotedCrypto } from '@/domain/crypto/cryptoAvailability';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import { mayBeOfferedTransfersAbroad } from '@/domain/globalTransfer/mayBeOfferedTransfersAbroad';
import { mayBeOfferedPurchasePower } from '@/domain/payLater/mayBeOfferedPurchasePower';
import { getPointsToDollar, POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import { PLUS_CASH_BACK, plusOfferOf } from '@/domain/rewards/plusOffer';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { mayBeOfferedPhonePlan } from '@/domain/wireless/mayBeOfferedPhonePlan';
import type { CardRule } from '../CardRule';
import type { DiscoverCustomer } from '../useDiscoverCustomer';
import '@/domain/creditCard/strings';
import '@/domain/crossSell/strings';
import './strings';

type Tile = CardRule<FeaturedShowcaseCard>;

const cryptoPromo: Tile = {
  // A campaign without a tile has no texts to show, so it isn't offered. The empty defaults in the
  // card are there for the types, which don't know of this check.
  isFor: (customer) => mayBePromotedCrypto(customer) && customer.cryptoPromo?.tile !== undefined,
  isOnPhonesOnly: true,
  // The campaign's own picture comes first, with a bundled name as the fallback. There is a timer
  // only if the campaign has an end.
  card: ({ cryptoPromo: campaign }) => ({
    promotionId: 'crypto-promo-showcase',
    product: 'Crypto',
    header: campaign?.tile?.title ?? '',
    subheader: campaign?.tile?.subtitle ?? '',
    imageUrl: campaign?.details?.asset_url ?? getStaticResourceUrl('featured-crypto-showcase'),
    tileVariant: TILE_VARIANTS.CRYPTO_PROMO,
    testID: 'featured-crypto-promo-tile',
    route: ['CryptoStack', { screen: 'CryptoCrossSellInterstitial' }],
    timerExpirationDate: campaign?.end_time_utc ? readDate(campaign.end_time_utc) : undefined,
  }),
};

/** From when the device first showed a tile for the card, it stays in front for so long. */
const CREDIT_CARD_HIGHLIGHT_DAYS = 14;

/**
 * One rule for two tiles, of which a customer gets one at a time. What they share is the press and
 * the end of the highlight, so that a change of offer doesn't by itself start the two weeks anew.
 */
const creditCard: Tile = {
  isFor: mayBeOfferedCreditCard,
  card: ({ creditCardOffer, seenTiles }, { openCreditCardOffer }) => {
    // These keys are the promotionId values used below; renaming one there would lose the date
    // stored for it. The date of the cash rewards tile is taken if there is one, else that of the
    // spend offer.
    const firstSeen =
      seenTiles?.['credit-card-cash-rewards'] ?? seenTiles?.['credit-card-spend-offer'];
    // Before either tile was seen there is no date to count from, and so no end. Afterwards it is
    // firstSeen, in milliseconds, plus 14 days. The const assertion keeps product as the literal
    // its type asks for.
    const shared = {
      product: 'CreditCard',
      onPress: openCreditCardOffer,
      highlightedUntil:
        firstSeen === undefined
          ? undefined
          : new Date(firstSeen + CREDIT_CARD_HIGHLIGHT_DAYS * DAY_IN_MS),
    } as const;
    // Any offer other than CASH_REWARDS falls to the spend tile.
    return creditCardOffer === 'CASH_REWARDS'
      ? {
          ...shared,
          promotionId: 'credit-card-cash-rewards',
          header: templateTs1('vantuUpsShowcaseCreditCardCashRewardsHeader'),
          subheader: templateTs1('vantuUpsShowcaseCreditCardCashRewardsSubheader'),
          imageUrl: getStaticResourceUrl('featured-credit-card-cash-rewards'),
          tileVariant: TILE_VARIANTS.CREDIT_CARD_CASH_REWARDS,
          testID: 'credit-card-cash-rewards',
        }
      : {
          ...shared,
          promotionId: 'credit-card-spend-offer',
          header: templateTs1('vantuUpsShowcaseCreditCardSpendOfferHeader'),
          subheader: templateTs1('vantuUpsShowcaseCreditCardSpendOfferSubheader'),
          imageUrl: getStaticResourceUrl('featured-credit-card-spend-offer'),
          tileVariant: TILE_VARIANTS.CREDIT_CARD_SPEND_OFFER,
          testID: 'credit-card-spend-offer',
        };
  },
};

const purchasePower: Tile = {
  isFor: mayBeOfferedPurchasePower,
  // Rounded down, so that the header never promises more than there is: 750.4 becomes $750.
  card: ({ purchasePower: dollars }) => ({
    promotionId: 'pay-later-purchase-power',
    product: 'Loans',
    header: templateTs1('payLaterPurchasePowerFeaturedShowcaseHeader', {
      amount: toCurrencyFormat(Math.floor(dollars), false),
    }),
    subheader: templateTs1('payLaterPurchasePowerFeaturedShowcaseSubheader'),
    imageUrl: getStaticResourceUrl('featured-paylater-purchase-power'),
    tileVariant: TILE_VARIANTS.PAY_LATER_PURCHASE_POWER,
    testID: 'featured-paylater-purchase-power',
    route: ['PayLater', { screen: 'PayLaterPurchasePower' }],
  }),
};

// Some tiles sell the checking account by one of its benefits.

const claimCash: Tile = {
  // The points must be more than the minimum, not equal to it: 25 give no tile and 26 do. Those
  // who came to checking from the wallet are left out whatever their points.
  isFor: (customer) =>
    mayBeOfferedChecking(customer) &&
    customer.points > POINTS_MIN_REDEMPTION_AMOUNT &&
    !customer.cameFromWallet,
  card: ({ points }, { offerChecking }) => {
    // Cents are shown only where there are some: 26 points are 0.26 dollars and read $0.26, while
    // 2500 are 25 dollars and read $25.
    const dollars = getPointsToDollar(points);
    return {
      promotionId: 'claim_cash',
      product: 'Points',
      header: templateTs1('vantuUpsShowcaseCashbackHeader', {
        // Few points are worth less than a dollar.
        cashback: toCurrencyFormat(dollars, hasCents(dollars)),
      }),
      subheader: templateTs1('vantuUpsShowcaseCashbackSubheader'),
      imageUrl: getStaticResourceUrl('featured-claim-cash'),
      tileVariant: TILE_VARIANTS.CLAIM_CASH,
      testID: 'featured-cashback-tile',
      // The argument names the benefit that was pressed, so each tile that sells checking passes
      // its own.
      onPress: () => offerChecking('DISCOVER_TAB_CLAIM_CASH'),
    };
  },
};

const grovane: Tile = {
  isFor: mayBeOfferedChecking,
  // Also where the partner's own offer is unknown.
  card: ({ grovaneName: merchantName, grovaneLogo: merchantLogo }, { offerChecking }) => ({
    promotionId: 'grovane-get-plus',
    product: 'Cash',
    header: templateTs1('vantuUpsShowcaseGrovaneHeader', { cashback: PLUS_CASH_BACK }),
    subheader: templateTs1('vantuUpsShowcaseGrovaneSubheader'),
    imageUrl: getStaticResourceUrl('featured-cash-back'),
    tileVariant: TILE_VARIANTS.GROVANE_CASHBACK,
    testID: 'featured-grovane-tile',
    // The name and logo may both be undefined here; plusOfferOf accepts that and still gives a
    // complete offer, with Grovane as the name.
    onPress: () => offerChecking('DEBIT_REWARDS', plusOfferOf({ merchantName, merchantLogo })),
  }),
};

const gasRewards: Tile = {
  // Living in the right place isn't enough: the tile sells checking, so the customer must also be
  // one who may be offered it.
  isFor: (customer) => mayBeOfferedChecking(customer) && customer.livesWhereGasPays,
  card: (_, { offerChecking }) => ({
    promotionId: 'gas-rewards',
    product: 'Points',
    header: templateTs1('vantuUpsShowcaseGasRewardsHeader'),
    subheader: templateTs1('vantuUpsShowcaseGasRewardsSubheader'),
    imageUrl: getStaticResourceUrl('featured-gas-rewards'),
    tileVariant: TILE_VARIANTS.GAS_REWARDS,
    testID: 'featured-gas-rewards-tile',
    onPress: () => offerChecking('DISCOVER_TAB_GAS_REWARDS'),
  }),
};

const creditScore: Tile = {
  // Both have to hold, as the tile speaks of the score but its press offers the account.
  isFor: (customer) => mayBeOfferedChecking(customer) && mayBeOfferedCreditScore(customer),
  // The end of the highlight is one fixed day for everybody, not counted from when the tile was
  // seen. A date without a time is read as midnight UTC, so in places west of that it falls on the
  // evening before.
  card: ({ isScoreHighlighted }, { offerChecking }) => ({
    promotionId: 'credit-insights',
    product: 'CreditScore',
    header: templateTs1('vantuUpsShowcaseCreditScoreHeader'),
    subheader: templateTs1('vantuUpsShowcaseCreditScoreSubheader'),
    imageUrl: getStaticResourceUrl('featured-credit-score'),
    tileVariant: TILE_VARIANTS.CREDIT_SCORE,
    testID: 'featured-credit-insights-tile',
    onPress: () => offerChecking('DISCOVER_TAB_CREDIT_SCORE'),
    highlightedUntil: isScoreHighlighted ? new Date('2025-06-23') : undefined,
  }),
};

// Others sell Plus to those who have the account.

const isForPlus = (customer: DiscoverCustomer) =>
  mayBeOfferedPlus(customer) && customer.hasBankingTiles;

/**
 * Spread first into the cards that lead to Plus, so that a card can still replace a field. The
 * satisfies check catches a wrong route here, while the const assertion keeps the literal types
 * that the cards need.
 */
const TO_PLUS = {
  product: 'Cash',
  route: ['MoveMoney', { screen: 'RedIdir', params: { showDisclosures: true } }],
} as const satisfies Partial<FeaturedShowcaseCard>;

/** Where associates get their pay no earlier than others. */
const STATES_WITHOUT_EARLIER_PAY = ['PR', 'WV'];

/**
 * Shares its audience with the Plus tiles but leads to direct deposit instead, and so it also
 * needs that feature to be in service.
 */
const earlyPay: Tile = {
  isFor: isForPlus,
  needs: ['DIRECT_DEPOSIT'],
  // An unknown state isn't in the list, so an associate without one reads of 3 days. An associate
  // in PR, like anyone who isn't an associate, reads of 2.
  card: ({ isAssociate, mailState = '' }) => ({
    promotionId: 'early_pay_day',
    product: 'Cash',
    header:
      isAssociate && !STATES_WITHOUT_EARLIER_PAY.includes(mailState)
        ? templateTs1('vantuUpsShowcaseEarlyPayDay3DaysHeader')
        : templateTs1('vantuUpsShowcaseEarlyPayDayHeader'),
    subheader: templateTs1('vantuUpsShowcaseEarlyPayDaySubheader'),
    imageUrl: getStaticResourceUrl('featured-direct-deposit'),
    tileVariant: TILE_VARIANTS.EARLY_PAY,
    testID: 'early-pay-day-card',
    route: ['MoveMoney', { screen: 'DirectDeposit' }],
  }),
};

const savingsInterest: Tile = {
  // A rate of 0 is treated like an unknown one, since a header that boasts of earning nothing
  // would make no sense.
  isFor: (customer) => isForPlus(customer) && Boolean(customer.plusApy),
  // The default only satisfies the type, as isFor has already turned away customers without a
  // rate.
  card: ({ plusApy = 0 }) => ({
    ...TO_PLUS,
    promotionId: 'apy',
    header: templateTs1('vantuUpsShowcaseApyHeader', { apyValue: toAPY(plusApy) }),
    subheader: templateTs1('vantuUpsShowcaseApySubheader'),
    imageUrl: getStaticResourceUrl('featured-apy'),
    tileVariant: TILE_VARIANTS.APY_BANKING,
    testID: 'apy-card',
  }),
};

/**
 * Someone without checking doesn't get this tile, as there is no account to have Plus on; someone
 * who has Plus already doesn't either.
 */
const overdraft: Tile = {
  isFor: isForPlus,
  card: () => ({
    ...TO_PLUS,
    promotionId: 'overdraft_protection',
    header: templateTs1('vantuUpsShowcaseOverdraftProtectionHeader'),
    subheader: templateTs1('vantuUpsShowcaseOverdraftProtectionSubheader'),
    imageUrl: getStaticResourceUrl('featured-overdraft'),
    tileVariant: TILE_VARIANTS.OVERDRAFT_PROTECTION,
    testID: 'overdraft-protection-card',
  }),
};

const plusCashBack: Tile = {
  isFor: isForPlus,
  // Only the percentage is passed, because the text itself goes on with "back". The picture and
  // variant are those of the Grovane tile that sells checking, but the promotionId differs, so the
  // two are told apart.
  card: () => ({
    ...TO_PLUS,
    promotionId: 'cashback_grv',
    header: templateTs1('vantuUpsShowcaseCashbackGRVHeader', {
      cashback: `${CASH_PLUS_PERCENT}%`,
    }),
    subheader: templateTs1('vantuUpsShowcaseCashbackGRVSubheader'),
    imageUrl: getStaticResourceUrl('featured-cash-back'),
    tileVariant: TILE_VARIANTS.GROVANE_CASHBACK,
    testID: 'cashback-grv-card',
  }),
};

const creditBuilder: Tile = {
  // Being allowed to have the product and having a score that needs it are separate questions.
  // With a score of 669 the tile is offered and with 670 it isn't; whoever builds credit already
  // is left out at any score.
  isFor: (customer) => mayBeOfferedCreditBuilder(customer) && hasScoreToBuild(customer),
  // For someone without checking the end is a day from now and is worked out anew whenever the
  // card is built, so it keeps moving ahead. With checking there is no end, and the tile takes its
  // turn with the others.
  card: ({ hasChecking }) => ({
    promotionId: 'credit-builder',
    product: 'CreditBuilder',
    header: templateTs1('vantuUpsShowcaseCreditBuilderHeader'),
    subheader: templateTs1('vantuUpsShowcaseCreditBuilderSubheader'),
    imageUrl: getStaticResourceUrl('featured-credit-builder'),
    tileVariant: TILE_VARIANTS.CREDIT_BUILDER,
    testID: 'featured-credit-builder-tile',
    route: [
      'CreditBuilderOnboarding',
      { screen: 'OnboardingCreditBuilderScreen', params: { hostScreen: 'Discover' } },
    ],
    // Without an account there is little else for them here, so that it never gives way.
    highlightedUntil: hasChecking ? undefined : new Date(Date.now() + DAY_IN_MS),
  }),
};

const grovaneMembership: Tile = {
  // Whether the customer gets credit card tiles at all is asked first, before the terms of the
  // membership.
  isFor: (customer) => customer.hasCreditCardTiles && mayBeOfferedGrovaneMembership(customer),
  card: ({ membershipCashBack: percent, hasCreditCard }) => {
    // A missing percentage and 0 both fall back to the default word, which makes the header "Get
    // more back at Grovane". The word "back" is added to the value below, since the text has none.
    const rate = percent ? toPercent(percent) : templateTs1('percentageDefaultValue');
    return {
      promotionId: 'grovane-level-grv-plus',
      product: 'CreditCard',
      header: templateTs1('vantuUpsShowcaseGrovanePlusHeader', { cashback: `${rate} back` }),
      subheader: hasCreditCard
        ? templateTs1('vantuUpsShowcaseGrovanePlusSubheader')
        : templateTs1('vantuUpsShowcaseGrovanePlusSubheaderWithoutCard'),
      imageUrl: getStaticResourceUrl('grovanePlusBag'),
      tileVariant: TILE_VARIANTS.GROVANE_PLUS,
      testID: 'featured-grovane-plus-tile',
      route: ['CreditCardGRVPlusInterstitial'],
    };
  },
};

const sendAbroad: Tile = {
  isFor: mayBeOfferedTransfersAbroad,
  // Someone who is set up goes straight to choosing a country; everybody else gets the
  // introduction first. The screen and its params are chosen together, because only the
  // introduction takes any.
  card: ({ canSendAbroadAtOnce }) => ({
    promotionId: 'global-transfers',
    product: 'Cash',
    header: templateTs1('vantuUpsShowcaseGlobalTransfersHeader'),
    subheader: templateTs1('vantuUpsShowcaseGlobalTransfersSubheader'),
    imageUrl: getStaticResourceUrl('featured-global-transfer'),
    tileVariant: TILE_VARIANTS.GLOBAL_TRANSFERS,
    testID: 'featured-global-transfer',
    route: [
      'GlobalTransfer',
      canSendAbroadAtOnce
        ? { screen: 'GlobalTransferCountrySelectScreen' }
        : { screen: 'GlobalTransferFTUXScreen', params: { canSeeFTUXScreenAgain: false } },
    ],
  }),
};

/** Whoever opened the account later hears of payments to people elsewhere. */
const LAST_OPENED = '2025-03-23';

const sendToPeople: Tile = {
  // Dates are compared as text, which works because year, month and day come in that order with
  // leading zeros. The last day itself counts. A time after the date would make that day sort as
  // later, so accountOpened has to be a plain date. If it is unknown, or the customer has sent
  // money to someone before, there is no tile.
  isFor: (customer) =>
    customer.hasPeopleTile &&
    customer.canSendToPeople &&
    !customer.lastSentToPeople &&
    customer.accountOpened !== undefined &&
    customer.accountOpened <= LAST_OPENED,
  needs: ['VANTU_TO_VANTU'],
  // As with the credit score, the highlight ends on a fixed day at midnight UTC, whenever the
  // customer first saw the tile.
  card: () => ({
    promotionId: 'vantu-to-vantu',
    product: 'Cash',
    header: templateTs1('vantuUpsShowcaseVantuToVantuHeader'),
    subheader: templateTs1('vantuUpsShowcaseVantuToVantuSubheader'),
    imageUrl: getStaticResourceUrl('featured-vantu-to-vantu'),
    tileVariant: TILE_VARIANTS.VANTU_TO_VANTU,
    testID: 'featured-vantu-to-vantu-tile',
    route: ['MoveMoney', { screen: 'VantuToVantuLanding' }],
    highlightedUntil: new Date('2025-05-13'),
  }),
};

/**
 * Besides its route this tile has a button with a text and an action of its own, so a change to
 * where it leads may concern both.
 */
const phonePlan: Tile = {
  isFor: mayBeOfferedPhonePlan,
  // The price is held in cents, hence the formatter for pennies and not the one for dollars used
  // above. The default of 0 fills in for a price that is undefined.
  card: ({ phonePlanCents = 0 }, { openPhonePlan }) => ({
    promotionId: 'wireless-showcase',
    product: 'Wireless',
    header: templateTs1('vantuUpsShowcaseWirelessHeader', {
      monthlyPrice: toCurrencyFormatFromPennies(phonePlanCents, false),
    }),
    subheader: templateTs1('vantuUpsShowcaseWirelessSubheader'),
    imageUrl: getStaticResourceUrl('featured-wireless'),
    tileVariant: TILE_VARIANTS.WIRELESS,
    testID: 'featured-wireless-tile',
    route: ['Wireless', { screen: 'MarketingInterstitial' }],
    buttonText: templateTs1('vantuUpsShowcaseWirelessButtonText'),
    buttonOnPress: openPhonePlan,
    arrowIconColorExpanded: 'contentPrimary',
  }),
};

/** What the customer is offered for themselves, then what they lack, and last what they may like. */
export const tiles: Tile[] = [
  cryptoPromo,
  creditCard,
  purchasePower,
  claimCash,
  grovane,
  gasRewards,
  creditScore,
  earlyPay,
  savingsInterest,
  overdraft,
  plusCashBack,
  creditBuilder,
  sendAbroad,
  sendToPeople,
  grovaneMembership,
  phonePlan,
];
