import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  safeToCurrencyFormat,
  toCurrencyFormat,
  toCurrencyFormatFromPennies,
} from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { mayBeOfferedPlus } from '@/domain/banking/mayBeOfferedPlus';
import { CASH_PLUS_PERCENT, toAPY } from '@/domain/banking/pockets/pocketInterest';
import { mayBeOfferedCreditBuilder } from '@/domain/creditBuilder/mayBeOfferedCreditBuilder';
import {
  mayBeOfferedCreditCard,
  mayBeOfferedGrovaneMembership,
} from '@/domain/creditCard/mayBeOfferedCreditCard';
import { mayBeOfferedCreditScore } from '@/domain/creditInsights/mayBeOfferedCreditScore';
import { mayBeOfferedChecking } from '@/domain/crossSell/mayBeOfferedChecking';
import { mayBeOfferedCrypto } from '@/domain/crypto/cryptoAvailability';
import { mayBeOfferedTransfersAbroad } from '@/domain/globalTransfer/mayBeOfferedTransfersAbroad';
import { mayBeOfferedInvesting } from '@/domain/invest/mayBeOfferedInvesting';
import { mayBeOfferedPurchasePower } from '@/domain/payLater/mayBeOfferedPurchasePower';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { mayBeOfferedPhonePlan } from '@/domain/wireless/mayBeOfferedPhonePlan';
import type { HomeCustomer } from './useHomeCustomer';
import '@/core/products/productStrings';
import './strings';

export type DiscoverMoreName =
  | 'PayLaterPurchasePower'
  | 'VantuCash'
  | 'VantuCashPlus'
  | 'CreditScore'
  | 'CreditCard'
  | 'CreditBuilder'
  | 'GlobalTransfer'
  | 'Invest'
  | 'Crypto'
  | 'Wireless'
  | 'GRVFivePercent';

type Labels = { primaryLabel: string; secondaryLabel: string };

type Row = {
  name: DiscoverMoreName;
  iconName: IconName;
  product: ProductName;
  testID: string;
  analytics: AnalyticsPair;
  /** Where nothing else decides; of equal ones the first in the list comes first. */
  defaultOrder: number;
  isFor: (customer: HomeCustomer) => boolean;
  labels: (customer: HomeCustomer) => Labels;
};

export type DiscoverMoreItem = Omit<Row, 'isFor' | 'labels'> & Labels;

/** The products that home offers, each to those who may be offered it and don't have it before them already. */
export const DISCOVER_MORE_ROWS: Row[] = [
  {
    name: 'PayLaterPurchasePower',
    iconName: 'ProductPayLater',
    product: 'Loans',
    testID: 'discover-more-pay-later-purchase-power-cell',
    analytics: ['DiscoverMorePayLaterPurchasePower'],
    defaultOrder: 0,
    // Beside a loan its card says so.
    isFor: (customer) => mayBeOfferedPurchasePower(customer) && customer.isPayLaterDormant,
    labels: ({ purchasePower }) => ({
      primaryLabel: templateTs1('payLaterPurchasePowerTamloLater'),
      secondaryLabel: templateTs1('payLaterPurchasePowerAwaits', {
        purchasePowerAmount: safeToCurrencyFormat({
          value: purchasePower,
          includeCents: hasCents(purchasePower),
        }),
      }),
    }),
  },
  {
    name: 'VantuCash',
    iconName: 'GenericFee',
    product: 'Cash',
    testID: 'discover-more-banking-cell',
    analytics: ['DiscoverMoreBanking'],
    defaultOrder: 1,
    // Someone who only collects points has an offer of it beside them.
    isFor: (customer) =>
      mayBeOfferedChecking(customer) &&
      customer.holdsProductOnHome &&
      !(customer.isWalletOnly && customer.points > 0),
    labels: () => ({
      primaryLabel: templateTs1('discoverMoreBanking'),
      secondaryLabel: templateTs1('discoverMoreBankingSubheader'),
    }),
  },
  {
    name: 'VantuCashPlus',
    iconName: 'GenericFee',
    product: 'Cash',
    testID: 'discover-more-vantu-cash-plus-cell',
    analytics: ['DiscoverMoreVantuCashPlus'],
    defaultOrder: 2,
    isFor: (customer) => mayBeOfferedPlus(customer) && !customer.hasJustOpenedChecking,
    labels: ({ creditCardType, plusApy }) => ({
      primaryLabel: templateTs1('discoverMoreVantuCashPlusHeader'),
      // Card holders have cash back already.
      secondaryLabel:
        creditCardType === 'CASH_REWARDS' && plusApy
          ? templateTs1('discoverMoreVantuCashPlusCCSubheader', { apyValue: toAPY(plusApy) })
          : templateTs1('discoverMoreVantuCashPlusSubheader', {
              cashbackOfferPercentage: String(CASH_PLUS_PERCENT),
            }),
    }),
  },
  {
    name: 'CreditScore',
    iconName: 'CreditBuilderCreditMonitor',
    product: 'CreditScore',
    testID: 'discover-more-credit-monitoring-cell',
    analytics: ['DiscoverMoreCreditInsights'],
    defaultOrder: 3,
    isFor: (customer) => mayBeOfferedCreditScore(customer) && !customer.isWalletOnly,
    labels: () => ({
      primaryLabel: templateTs1('discoverMoreCreditInsights'),
      secondaryLabel: templateTs1('discoverMoreCreditInsightsSubheader'),
    }),
  },
  {
    name: 'CreditCard',
    iconName: 'CardCard',
    product: 'CreditCard',
    testID: 'discover-more-credit-card-cell',
    analytics: ['DiscoverMoreCreditCard'],
    defaultOrder: 2,
    isFor: mayBeOfferedCreditCard,
    labels: ({ creditCardOffer, spendCardBonus }) =>
      creditCardOffer === 'CASH_REWARDS'
        ? {
            primaryLabel: templateTs1('discoverMoreCreditCardCashRewardsHeader'),
            secondaryLabel: templateTs1('discoverMoreCreditCardCashRewardsSubheader'),
          }
        : {
            primaryLabel: templateTs1('discoverMoreCreditCardGrovaneSpendHeader'),
            secondaryLabel: spendCardBonus
              ? templateTs1('discoverMoreCreditCardGrovaneSpendSubheader', {
                  cashBack: toCurrencyFormat(spendCardBonus, false),
                })
              : templateTs1('discoverMoreCreditCardCashRewardsSubheader'),
          },
  },
  {
    name: 'CreditBuilder',
    iconName: 'ProductCreditBuilder',
    product: 'CreditBuilder',
    testID: 'discover-more-credit-builder-cell',
    analytics: ['DiscoverMoreCreditBuilder'],
    defaultOrder: 4,
    isFor: (customer) => mayBeOfferedCreditBuilder(customer) && !customer.hasJustOpenedChecking,
    labels: () => ({
      primaryLabel: templateTs1('creditBuilder'),
      secondaryLabel: templateTs1('creditBuilderDiscoverMoreSubheader'),
    }),
  },
  {
    name: 'GlobalTransfer',
    iconName: 'CashControlGlobalTransfer',
    product: 'Cash',
    testID: 'discover-more-global-transfer-cell',
    analytics: ['DiscoverMoreGlobalTransfer'],
    defaultOrder: 5,
    isFor: (customer) => mayBeOfferedTransfersAbroad(customer) && !customer.hasJustOpenedChecking,
    labels: () => ({
      primaryLabel: templateTs1('discoverMoreGlobalTransferHeader'),
      secondaryLabel: templateTs1('discoverMoreGlobalTransferSubheader'),
    }),
  },
  {
    name: 'Invest',
    iconName: 'ProductInvest',
    product: 'Invest',
    testID: 'discover-more-invest-cell',
    analytics: ['DiscoverMoreInvest'],
    defaultOrder: 6,
    isFor: mayBeOfferedInvesting,
    labels: () => ({
      primaryLabel: templateTs1('discoverMoreInvestHeader'),
      // Of the broker's rules home needs no more than this, which isn't worth a request.
      secondaryLabel: templateTs1('discoverMoreInvestSubheader', { minBuyAmount: '1' }),
    }),
  },
  {
    name: 'Crypto',
    iconName: 'GenericFee',
    product: 'Crypto',
    testID: 'discover-more-crypto-cell',
    analytics: ['DiscoverMoreCrypto'],
    defaultOrder: 5,
    isFor: mayBeOfferedCrypto,
    labels: () => ({
      primaryLabel: templateTs1('discoverMoreCrypto'),
      secondaryLabel: templateTs1('discoverMoreCryptoSubheader'),
    }),
  },
  {
    name: 'Wireless',
    iconName: 'GenericMobilePhone',
    product: 'Wireless',
    testID: 'discover-more-wireless-cell',
    analytics: ['DiscoverMoreWireless'],
    defaultOrder: 7,
    isFor: mayBeOfferedPhonePlan,
    labels: ({ phonePlanCents = 0 }) => ({
      primaryLabel: templateTs1('discoverMoreWireless'),
      secondaryLabel: templateTs1('discoverMoreWirelessSubheader', {
        plan: '5G',
        price: toCurrencyFormatFromPennies(phonePlanCents, false),
      }),
    }),
  },
  {
    name: 'GRVFivePercent',
    iconName: 'GenericUpArrow',
    product: 'Points',
    testID: 'discover-more-grv-five-percent-cell',
    analytics: ['DiscoverMoreGRVFivePercent'],
    defaultOrder: 8,
    isFor: (customer) =>
      mayBeOfferedGrovaneMembership(customer) && customer.creditCardType !== undefined,
    labels: ({ membershipCashBack }) => ({
      primaryLabel: membershipCashBack
        ? templateTs1('discoverMoreGRVFivePercent', {
            cashbackOfferPercentage: String(membershipCashBack),
          })
        : templateTs1('discoverMoreGRVCashBack'),
      secondaryLabel: templateTs1('discoverMoreGRVFivePercentSubheader'),
    }),
  },
];
