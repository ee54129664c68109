import { readDate } from '@/core/dates/readDate';
import { toCurrencyFormat, toCurrencyFormatFromPennies } from '@/core/format/currency';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import {
  CASH_PLUS_PER_MONTH_SPENT,
  CASH_PLUS_PERCENT,
  toAPY,
} from '@/domain/banking/pockets/pocketInterest';
import { CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD } from '@/domain/creditBuilder/creditBuilderConstants';
import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';
import type { CrossSellTrigger } from '@/domain/crossSell/entryPoint';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import { getPointsToDollar, POINTS_MIN_REDEMPTION_AMOUNT } from '@/domain/points/pointsValue';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { isWeb } from '@/platform/os';
import type { ShowcaseCustomer } from './useShowcaseCustomer';
import '@/domain/creditCard/strings';
import '@/domain/crossSell/strings';
import './strings';

/** What tiles do that lead to no page by themselves. */
export type TileActions = {
  offerChecking: (
    trigger: Extract<CrossSellTrigger, `DISCOVER_TAB_${string}` | 'DEBIT_REWARDS'>,
    debitRewardOfferData?: DebitRewardOfferData,
  ) => void;
  openCreditCardOffer: () => void;
  /** Without a page of its own the phone plan begins where the customer left it. */
  openPhonePlan: () => void;
};

type Tile = (customer: ShowcaseCustomer, actions: TileActions) => FeaturedShowcaseCard | undefined;

const cryptoPromo: Tile = ({ mayBeOfferedCrypto, cryptoPromo: campaign }) =>
  mayBeOfferedCrypto && campaign?.tile && !isWeb()
    ? {
        promotionId: 'crypto-promo-showcase',
        product: 'Crypto',
        header: campaign.tile.title,
        subheader: campaign.tile.subtitle ?? '',
        imageUrl: campaign.details?.asset_url ?? getStaticResourceUrl('featured-crypto-showcase'),
        tileVariant: TILE_VARIANTS.CRYPTO_PROMO,
        testID: 'featured-crypto-promo-tile',
        route: ['CryptoStack', { screen: 'CryptoCrossSellInterstitial' }],
        timerExpirationDate: campaign.end_time_utc ? readDate(campaign.end_time_utc) : undefined,
      }
    : undefined;

/** From when the device first showed a tile for the card, it stays in front for so long. */
const CREDIT_CARD_HIGHLIGHT_DAYS = 14;

const creditCard: Tile = ({ creditCardOffer, seen }, { openCreditCardOffer }) => {
  if (!creditCardOffer) return undefined;
  const firstSeen = seen?.['credit-card-cash-rewards'] ?? seen?.['credit-card-spend-offer'];
  const shared = {
    product: 'CreditCard',
    onPress: openCreditCardOffer,
    highlightedUntil:
      firstSeen === undefined
        ? undefined
        : new Date(firstSeen + CREDIT_CARD_HIGHLIGHT_DAYS * DAY_IN_MS),
  } as const;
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
};

const purchasePower: Tile = ({ hasPayLater, purchasePower: dollars }) =>
  hasPayLater && dollars > 0
    ? {
        promotionId: 'pay-later-purchase-power',
        product: 'Loans',
        header: templateTs1('payLaterPurchasePowerFeaturedShowcaseHeader', {
          amount: toCurrencyFormat(dollars, false),
        }),
        subheader: templateTs1('payLaterPurchasePowerFeaturedShowcaseSubheader'),
        imageUrl: getStaticResourceUrl('featured-paylater-purchase-power'),
        tileVariant: TILE_VARIANTS.PAY_LATER_PURCHASE_POWER,
        testID: 'featured-paylater-purchase-power',
        route: ['PayLater', { screen: 'PayLaterPurchasePower' }],
      }
    : undefined;

/** Some tiles sell the checking account by one of its benefits. */
const lacksChecking = ({ hasChecking, mayBeOfferedChecking }: ShowcaseCustomer) =>
  !hasChecking && mayBeOfferedChecking;

const claimCash: Tile = (customer, { offerChecking }) => {
  const dollars = getPointsToDollar(customer.points);
  return lacksChecking(customer) &&
    customer.points > POINTS_MIN_REDEMPTION_AMOUNT &&
    !customer.cameFromWallet
    ? {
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
        onPress: () => offerChecking('DISCOVER_TAB_CLAIM_CASH'),
      }
    : undefined;
};

const grovane: Tile = (customer, { offerChecking }) =>
  lacksChecking(customer)
    ? {
        promotionId: 'grovane-get-plus',
        product: 'Cash',
        header: templateTs1('vantuUpsShowcaseGrovaneHeader', { cashback: PLUS_CASH_BACK }),
        subheader: templateTs1('vantuUpsShowcaseGrovaneSubheader'),
        imageUrl: getStaticResourceUrl('featured-cash-back'),
        tileVariant: TILE_VARIANTS.GROVANE_CASHBACK,
        testID: 'featured-grovane-tile',
        onPress: () => offerChecking('DEBIT_REWARDS', plusOfferOf(customer)),
      }
    : undefined;

const PLUS_CASH_BACK = `${CASH_PLUS_PERCENT}% back`;

/** What the checking account is offered with, also where the partner's own offer is unknown. */
function plusOfferOf({ grovaneName, grovaneLogo = '' }: ShowcaseCustomer): DebitRewardOfferData {
  const merchantName = grovaneName ?? templateTs1('rewardOfferGrovaneDetailMerchant');
  return {
    merchantName,
    logoUrl: grovaneLogo,
    offerId: '',
    offerData: {
      detail: PLUS_CASH_BACK,
      grovaneOfferData: {
        offerId: '',
        merchantName,
        merchantLogo: grovaneLogo,
        isVantuCashPlusGrovaneOffer: true,
        isVantuCashGrovanePromotion: false,
        cashbackPercentage: `${CASH_PLUS_PERCENT}%`,
        cashbackCap: toCurrencyFormat(CASH_PLUS_PER_MONTH_SPENT, false),
        offerDetails: PLUS_CASH_BACK,
      },
    },
  };
}

const gasRewards: Tile = (customer, { offerChecking }) =>
  lacksChecking(customer) && customer.livesWhereGasPays
    ? {
        promotionId: 'gas-rewards',
        product: 'Points',
        header: templateTs1('vantuUpsShowcaseGasRewardsHeader'),
        subheader: templateTs1('vantuUpsShowcaseGasRewardsSubheader'),
        imageUrl: getStaticResourceUrl('featured-gas-rewards'),
        tileVariant: TILE_VARIANTS.GAS_REWARDS,
        testID: 'featured-gas-rewards-tile',
        onPress: () => offerChecking('DISCOVER_TAB_GAS_REWARDS'),
      }
    : undefined;

const creditScore: Tile = (customer, { offerChecking }) =>
  lacksChecking(customer) && !customer.hasCreditScore
    ? {
        promotionId: 'credit-insights',
        product: 'CreditScore',
        header: templateTs1('vantuUpsShowcaseCreditScoreHeader'),
        subheader: templateTs1('vantuUpsShowcaseCreditScoreSubheader'),
        imageUrl: getStaticResourceUrl('featured-credit-score'),
        tileVariant: TILE_VARIANTS.CREDIT_SCORE,
        testID: 'featured-credit-insights-tile',
        onPress: () => offerChecking('DISCOVER_TAB_CREDIT_SCORE'),
        highlightedUntil: customer.isScoreHighlighted ? new Date('2025-06-23') : undefined,
      }
    : undefined;

/** Others sell Plus to those who have the account. */
const lacksPlus = ({ hasChecking, isPlus, hasBankingTiles }: ShowcaseCustomer) =>
  hasChecking && !isPlus && hasBankingTiles;

const TO_PLUS = {
  product: 'Cash',
  route: ['MoveMoney', { screen: 'RedIdir', params: { showDisclosures: true } }],
} as const satisfies Partial<FeaturedShowcaseCard>;

/** Where associates get their pay no earlier than others. */
const STATES_WITHOUT_EARLIER_PAY = ['PR', 'WV'];

const earlyPay: Tile = (customer) => {
  const isEarlier =
    customer.isAssociate && !STATES_WITHOUT_EARLIER_PAY.includes(customer.mailState ?? '');
  return lacksPlus(customer) && !customer.isPaycheckUser
    ? {
        promotionId: 'early_pay_day',
        product: 'Cash',
        header: isEarlier
          ? templateTs1('vantuUpsShowcaseEarlyPayDay3DaysHeader')
          : templateTs1('vantuUpsShowcaseEarlyPayDayHeader'),
        subheader: templateTs1('vantuUpsShowcaseEarlyPayDaySubheader'),
        imageUrl: getStaticResourceUrl('featured-direct-deposit'),
        tileVariant: TILE_VARIANTS.EARLY_PAY,
        testID: 'early-pay-day-card',
        route: ['MoveMoney', { screen: 'DirectDeposit' }],
      }
    : undefined;
};

const savingsInterest: Tile = (customer) =>
  lacksPlus(customer) && customer.plusApy
    ? {
        ...TO_PLUS,
        promotionId: 'apy',
        header: templateTs1('vantuUpsShowcaseApyHeader', { apyValue: toAPY(customer.plusApy) }),
        subheader: templateTs1('vantuUpsShowcaseApySubheader'),
        imageUrl: getStaticResourceUrl('featured-apy'),
        tileVariant: TILE_VARIANTS.APY_BANKING,
        testID: 'apy-card',
      }
    : undefined;

const overdraft: Tile = (customer) =>
  lacksPlus(customer)
    ? {
        ...TO_PLUS,
        promotionId: 'overdraft_protection',
        header: templateTs1('vantuUpsShowcaseOverdraftProtectionHeader'),
        subheader: templateTs1('vantuUpsShowcaseOverdraftProtectionSubheader'),
        imageUrl: getStaticResourceUrl('featured-overdraft'),
        tileVariant: TILE_VARIANTS.OVERDRAFT_PROTECTION,
        testID: 'overdraft-protection-card',
      }
    : undefined;

const plusCashBack: Tile = (customer) =>
  lacksPlus(customer)
    ? {
        ...TO_PLUS,
        promotionId: 'cashback_grv',
        header: templateTs1('vantuUpsShowcaseCashbackGRVHeader', {
          cashback: `${CASH_PLUS_PERCENT}%`,
        }),
        subheader: templateTs1('vantuUpsShowcaseCashbackGRVSubheader'),
        imageUrl: getStaticResourceUrl('featured-cash-back'),
        tileVariant: TILE_VARIANTS.GROVANE_CASHBACK,
        testID: 'cashback-grv-card',
      }
    : undefined;

const creditBuilder: Tile = (customer) =>
  !customer.hasCreditBuilder &&
  customer.hasCreditScore &&
  customer.score !== undefined &&
  customer.score <= CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD &&
  !customer.isCreditBuilderBeingRead
    ? {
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
        highlightedUntil: customer.hasChecking ? undefined : new Date(Date.now() + DAY_IN_MS),
      }
    : undefined;

const grovaneMembership: Tile = (customer) => {
  const { membershipCashBack: percent } = customer;
  const rate = percent ? toPercent(percent) : templateTs1('percentageDefaultValue');
  return customer.hasCreditCardTiles &&
    !customer.hasGrovaneMembership &&
    customer.creditCardType !== 'GROVANE_SPEND'
    ? {
        promotionId: 'grovane-level-grv-plus',
        product: 'CreditCard',
        header: templateTs1('vantuUpsShowcaseGrovanePlusHeader', { cashback: `${rate} back` }),
        subheader: templateTs1('vantuUpsShowcaseGrovanePlusSubheader'),
        imageUrl: getStaticResourceUrl('grovanePlusBag'),
        tileVariant: TILE_VARIANTS.GROVANE_PLUS,
        testID: 'featured-grovane-plus-tile',
        route: ['CreditCardGRVPlusInterstitial'],
      }
    : undefined;
};

const sendAbroad: Tile = (customer) =>
  customer.hasChecking && customer.canSendAbroad && !customer.hasSentAbroadLately
    ? {
        promotionId: 'global-transfers',
        product: 'Cash',
        header: templateTs1('vantuUpsShowcaseGlobalTransfersHeader'),
        subheader: templateTs1('vantuUpsShowcaseGlobalTransfersSubheader'),
        imageUrl: getStaticResourceUrl('featured-global-transfer'),
        tileVariant: TILE_VARIANTS.GLOBAL_TRANSFERS,
        testID: 'featured-global-transfer',
        route: [
          'GlobalTransfer',
          customer.canSendAbroadAtOnce
            ? { screen: 'GlobalTransferCountrySelectScreen' }
            : { screen: 'GlobalTransferFTUXScreen', params: { canSeeFTUXScreenAgain: false } },
        ],
      }
    : undefined;

/** Whoever opened the account later hears of payments to people elsewhere. */
const LAST_OPENED = '2025-03-23';

const sendToPeople: Tile = (customer) =>
  customer.hasPeopleTile &&
  customer.canSendToPeople &&
  !customer.lastSentToPeople &&
  customer.accountOpened &&
  customer.accountOpened <= LAST_OPENED
    ? {
        promotionId: 'vantu-to-vantu',
        product: 'Cash',
        header: templateTs1('vantuUpsShowcaseVantuToVantuHeader'),
        subheader: templateTs1('vantuUpsShowcaseVantuToVantuSubheader'),
        imageUrl: getStaticResourceUrl('featured-vantu-to-vantu'),
        tileVariant: TILE_VARIANTS.VANTU_TO_VANTU,
        testID: 'featured-vantu-to-vantu-tile',
        route: ['MoveMoney', { screen: 'VantuToVantuLanding' }],
        highlightedUntil: new Date('2025-05-13'),
      }
    : undefined;

const phonePlan: Tile = (customer, { openPhonePlan }) =>
  customer.phonePlanCents && customer.canHavePhonePlan && !customer.hasPhonePlan && !isWeb()
    ? {
        promotionId: 'wireless-showcase',
        product: 'Wireless',
        header: templateTs1('vantuUpsShowcaseWirelessHeader', {
          monthlyPrice: toCurrencyFormatFromPennies(customer.phonePlanCents, false),
        }),
        subheader: templateTs1('vantuUpsShowcaseWirelessSubheader'),
        imageUrl: getStaticResourceUrl('featured-wireless'),
        tileVariant: TILE_VARIANTS.WIRELESS,
        testID: 'featured-wireless-tile',
        route: ['Wireless', { screen: 'MarketingInterstitial' }],
        buttonText: templateTs1('vantuUpsShowcaseWirelessButtonText'),
        buttonOnPress: openPhonePlan,
        arrowIconColorExpanded: 'contentPrimary',
      }
    : undefined;

/** What the customer is offered for themselves, then what they lack, and last what they may like. */
const TILES = [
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

/** The tiles that are true for a customer. */
export const tilesFor = (customer: ShowcaseCustomer, actions: TileActions) =>
  TILES.map((tile) => tile(customer, actions)).filter((tile) => tile !== undefined);
