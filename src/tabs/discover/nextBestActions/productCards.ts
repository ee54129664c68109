/*
 * Defines the cards for products a customer could take up, each as a test of the customer and a
 * function that builds the card. The code that walks the list asks isFor first and calls card only
 * for those that pass, so card may rely on what isFor has checked. Texts are looked up when a card
 * is built, from strings that the two bare imports bring in. Some ids are shared with the
 * experiment cards, which are placed by removing cards of the same id. The wallet tests expect
 * cards in the order of this list.
 */
import { PICTURES } from '@/components/discover/pictures';
import { toCurrencyFormat, toCurrencyFormatFromPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { mayBeOfferedPlus } from '@/domain/banking/mayBeOfferedPlus';
import { mayBeOfferedCreditBuilder } from '@/domain/creditBuilder/mayBeOfferedCreditBuilder';
import { mayBeOfferedCreditScore } from '@/domain/creditInsights/mayBeOfferedCreditScore';
import { mayBeOfferedChecking } from '@/domain/crossSell/mayBeOfferedChecking';
import { EXPERIMENT_CARD_IDS } from '@/domain/discover/cardDates';
import { CARD_GRADIENTS } from '@/domain/discover/cardGradients';
import { mayBeOfferedPurchasePower } from '@/domain/payLater/mayBeOfferedPurchasePower';
import { toPercent } from '@/domain/transactions/transactionFormats';
import { mayBeOfferedPhonePlan } from '@/domain/wireless/mayBeOfferedPhonePlan';
import type { DiscoverCustomer } from '../useDiscoverCustomer';
import type { NextBestAction } from './NextBestAction';
import '../promotions/strings';
import './strings';

/** The tile stands in one of two places on the page, and this is one of them. */
const isGasTileHere = ({ gasTile, hasGasAmongPromotions }: DiscoverCustomer) =>
  gasTile !== undefined &&
  (gasTile.display_sections?.includes('MORE_FROM_VANTU') ?? !hasGasAmongPromotions);

/** Whoever has a bonus waiting for them hears of that in place of the account alone. */
const hasWelcomeBonus = ({ isWalletOnly, welcomeBonus }: DiscoverCustomer) =>
  isWalletOnly && Boolean(welcomeBonus?.title);

/**
 * Texts of the gas offer that comes with a checking account, without id, event or action, which
 * the card that spreads them has to add. The const assertion keeps values such as 'Cash' as
 * literal types instead of widening them to string.
 */
export const gasForChecking = () =>
  ({
    brandEyebrow: 'vantucash',
    product: 'Cash',
    header: templateTs1('tamloGasRewardsHeader'),
    subheader: templateTs1('tamloGasRewardsSubheader'),
    imageSource: PICTURES.gas,
    ctaText: templateTs1('tamloGasRewardsButton'),
  }) as const;

/**
 * Exported by itself as well as listed below. Its id must stay the one in EXPERIMENT_CARD_IDS:
 * populateDirectDepositValuePropCard filters by it, and with another id this card would remain
 * beside the experiment card that replaces it.
 */
export const plusCard: NextBestAction = {
  isFor: mayBeOfferedPlus,
  card: () => ({
    id: EXPERIMENT_CARD_IDS.DD_VALUE_PROP_EXP_PLUS,
    analytics: ['PlusCard'],
    brandEyebrow: 'vantucashplus',
    product: 'Cash',
    header: templateTs1('vantuUpCarouselNonPlusHeader'),
    subheader: templateTs1('vantuUpCarouselNonPlusSubHeader'),
    imageSource: PICTURES.leafCard,
    ctaText: templateTs1('learnMore'),
    route: ['MoveMoney', { screen: 'RedIdir' }],
  }),
};

/** Products that the customer doesn't hold yet, and what else those do that they hold. */
export const productCards: NextBestAction[] = [
  {
    // The exact opposite of the bonus test in the next entry, so that a customer who may be
    // offered checking passes one of the two and not both. Change them together.
    isFor: (customer) => mayBeOfferedChecking(customer) && !hasWelcomeBonus(customer),
    // Both texts switch on the same flag, so header and subheader speak to the same kind of
    // customer.
    card: ({ isWalletOnly }, { offerChecking }) => ({
      id: 'banking',
      analytics: ['BankingCard'],
      brandEyebrow: 'vantucash',
      product: 'Cash',
      header: templateTs1(
        isWalletOnly
          ? 'vantuUpCarouselMobileBankingHeaderTamloOnly'
          : 'vantuUpCarouselMobileBankingHeader',
      ),
      subheader: templateTs1(
        isWalletOnly
          ? 'vantuUpCarouselMobileBankingSubHeaderTamloOnly'
          : 'vantuUpCarouselMobileBankingSubHeader',
      ),
      imageSource: PICTURES.checking,
      ctaText: templateTs1('learnMore'),
      // No route is given here; offerChecking takes over, and the name tells it where the customer
      // came from.
      onPress: () => offerChecking('DISCOVER_TAB_SHOWCASE_BANKING'),
    }),
  },
  {
    // A bonus counts only for a customer of the wallet alone and only if it has a title, as the
    // title becomes the header.
    isFor: (customer) => mayBeOfferedChecking(customer) && hasWelcomeBonus(customer),
    isOnPhonesOnly: true,
    // The title is known to be there once isFor has passed; the fallback merely satisfies the
    // type.
    card: ({ welcomeBonus }) => ({
      id: 'tamlo-welcome-bonus',
      analytics: ['TamloCard'],
      brandEyebrow: 'tamlo',
      product: 'Wallet',
      header: welcomeBonus?.title ?? '',
      subheader: templateTs1('vantuUpCarouselTamloSubHeader'),
      imageSource: PICTURES.wallet,
      ctaText: templateTs1('learnMore'),
      route: [
        'Wallet',
        {
          screen: 'WelcomeBonusDetails',
          params: { fromDiscover: true, isEcom: false, toWallet: true },
        },
      ],
    }),
  },
  {
    isFor: mayBeOfferedPurchasePower,
    // Rounding down keeps the header from naming more than there is to spend: 250.9 becomes 250.
    card: ({ purchasePower }, { openGrovane }) => ({
      id: 'pay-later-purchase-power',
      analytics: ['PayLaterPurchasePowerCard'],
      brandEyebrow: 'paylater',
      product: 'Loans',
      header: templateTs1('payLaterPurchasePowerCardHeader', {
        amount: toCurrencyFormat(Math.floor(purchasePower), false),
      }),
      subheader: templateTs1('payLaterPurchasePowerCardSubheader'),
      imageSource: PICTURES.payLater,
      ctaText: templateTs1('payLaterPurchasePowerCardPrimaryButtonText'),
      ctaOnPress: openGrovane,
      secondCtaText: templateTs1('payLaterPurchasePowerCardSecondaryButtonText'),
      route: ['PayLater', { screen: 'PayLaterPurchasePower' }],
      secondaryRoute: ['PayLater', { screen: 'PayLaterPurchasePower' }],
    }),
  },
  plusCard,
  {
    // Goes by what was ever earned and not by the balance, so a customer who has spent the last
    // point doesn't see the card for beginners again.
    isFor: ({ canViewPoints, hasEarnedPoints }) => canViewPoints && !hasEarnedPoints,
    // The flag chooses only the screen that explains points; the card looks the same either way.
    card: ({ hasRewardsCarousel }) => ({
      id: 'points',
      analytics: ['PointsReadyToEarnCard'],
      brandEyebrow: 'tamlorewards',
      eyebrowColor: 'contentPrimary',
      header: templateTs1('vantuUpsCarouselPointsHeader'),
      subheader: templateTs1('vantuUpsCarouselPointsSubHeader'),
      imageSource: PICTURES.rewards,
      ctaText: templateTs1('learnMore'),
      ctaColor: 'productPoints',
      gradient: CARD_GRADIENTS.dark,
      borderWidth: 2,
      route: [
        'Points',
        {
          screen: hasRewardsCarousel ? 'RewardsInfoCarouselScreen' : 'PointsExplainerScreen',
          params: { isModal: true },
        },
      ],
    }),
  },
  {
    // Where the tile lists its sections, the list decides: ['BONUS'] gives false, and ?? keeps
    // that false. Only a tile without a list falls back to the feature, and then the card shows
    // here unless gas is already among the promotions. The state of the home address must qualify
    // as well.
    isFor: (customer) =>
      customer.canViewGasMap && isGasTileHere(customer) && customer.livesWhereGasPays,
    card: () => ({
      id: 'gas-rewards',
      analytics: ['GasRewardsCard'],
      brandEyebrow: 'vantucash',
      product: 'Cash',
      header: templateTs1('vantuUpsCarouselGasRewardsHeader'),
      subheader: templateTs1('vantuUpsCarouselGasRewardsSubHeader'),
      imageSource: PICTURES.gas,
      ctaText: templateTs1('learnMore'),
      route: ['Rewards', { screen: 'UpsideRewardsDetailsModal', params: { isModal: true } }],
    }),
  },
  {
    // Unlike the card above, this one sells the checking account with gas as the reason, so the
    // customer must be open to that offer and the server must have sent the gas offer for
    // checking.
    isFor: (customer) =>
      mayBeOfferedChecking(customer) &&
      customer.canHaveGasForLoans &&
      customer.livesWhereGasPays &&
      customer.hasGasOfferForChecking,
    // The shared texts bring no id or analytics, so both are set here to tell this card apart from
    // others that use the same texts.
    card: (_, { offerChecking }) => ({
      ...gasForChecking(),
      id: 'pos-loan-gas-rewards',
      analytics: ['PosLoanGasRewardsCard'],
      // A different name from the one on the banking card, which keeps the two ways into the same
      // offer distinct.
      ctaOnPress: () => offerChecking('DISCOVER_TAB_GAS_REWARDS'),
    }),
  },
  {
    isFor: mayBeOfferedCreditScore,
    // Has both a handler and a route: creditScoreWanted is passed on uncalled and runs on the
    // press, while the route names the screen to open.
    card: (_, { creditScoreWanted }) => ({
      id: 'credit-insights',
      analytics: ['CreditInsightsCard'],
      brandEyebrow: 'creditscore',
      product: 'CreditScore',
      header: templateTs1('vantuUpCarouselCreditInsightsHeader'),
      subheader: templateTs1('vantuUpCarouselCreditInsightsSubHeader'),
      imageSource: PICTURES.creditScore,
      ctaText: templateTs1('learnMore'),
      onPress: creditScoreWanted,
      route: ['CrossSell', { screen: 'ActivateCreditInsights' }],
    }),
  },
  {
    isFor: mayBeOfferedCreditBuilder,
    // This id also comes from EXPERIMENT_CARD_IDS, because a variant for the paid tier removes
    // this card by it once other cards are shown again.
    card: () => ({
      id: EXPERIMENT_CARD_IDS.DD_VALUE_PROP_EXP_CREDIT_BUILDER,
      analytics: ['CreditBuilderCard'],
      brandEyebrow: 'creditbuilder',
      product: 'CreditBuilder',
      header: templateTs1('vantuUpCarouselCreditBuilderHeader'),
      subheader: templateTs1('vantuUpCarouselCreditBuilderSubHeader'),
      imageSource: PICTURES.creditBuilder,
      ctaText: templateTs1('learnMore'),
      route: [
        'CreditBuilderOnboarding',
        { screen: 'OnboardingCreditBuilderScreen', params: { hostScreen: 'Discover' } },
      ],
    }),
  },
  {
    // Both are needed: the kind of credit card the texts are written for, and the right to switch
    // to it.
    isFor: ({ creditCardType, canSwitchToCreditCard }) =>
      creditCardType === 'CASH_REWARDS' && canSwitchToCreditCard,
    isOnPhonesOnly: true,
    // A rate that is missing or 0 is shown as dashes, so the header doesn't promise a cash back of
    // nothing.
    card: ({ creditCardCashBack }) => ({
      id: 'credit-card-switcher',
      analytics: ['CreditCardSwitchDiscover'],
      brandEyebrow: 'cashrewardscard',
      product: 'CreditCard',
      header: templateTs1('vantuUpCarouselCreditCardSwitcherHeader', {
        cashback: creditCardCashBack ? toPercent(creditCardCashBack) : '---',
      }),
      subheader: templateTs1('vantuUpCarouselCreditCardSwitcherSubHeader'),
      imageSource: PICTURES.creditCard,
      ctaText: templateTs1('getStarted'),
      route: [
        'CardSwitcher',
        { screen: 'CardSwitcherInterstitial', params: { entryPoint: 'credit_card' } },
      ],
    }),
  },
  {
    isFor: mayBeOfferedPhonePlan,
    // The price is in cents, so 2500 stands for 25 dollars. The default gives the formatter a
    // number when no price is known.
    card: ({ phonePlanCents = 0 }) => ({
      id: 'wireless-card',
      analytics: ['WirelessCard'],
      brandEyebrow: 'wireless',
      product: 'Wireless',
      header: templateTs1('vantuUpsCarouselWirelessHeader'),
      subheader: templateTs1('vantuUpsCarouselWirelessSubheader', {
        monthlyPrice: toCurrencyFormatFromPennies(phonePlanCents, false),
      }),
      imageSource: PICTURES.wireless,
      ctaText: templateTs1('vantuUpsCarouselWirelessCtaText'),
      route: ['Wireless', { screen: 'MarketingInterstitial' }],
    }),
  },
];
