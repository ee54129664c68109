/*
 * Holds the fixed side of the discover more rows, such as icon, product, test id, analytics and
 * default place, and the types that tie it to the changing side. A look says how a row appears, a
 * display says whether it may be shown and with which texts, and an item joins a look with those
 * two texts.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ProductName } from 'vantu-ui/theme/productNames';

/**
 * Adding a name here doesn't make the compiler ask for an entry in DISCOVER_MORE_LOOKS, which is a
 * plain array; both have to be kept in step by hand.
 */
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

export type DiscoverMoreLook = {
  name: DiscoverMoreName;
  iconName: IconName;
  product: ProductName;
  testID: string;
  analytics: AnalyticsPair;
  /** Where nothing else decides; of equal ones the first in the list comes first. */
  defaultOrder: number;
};

/** Whether a row may be shown, and what it says. */
export type DiscoverMoreDisplay = {
  display: boolean;
  /**
   * While this is true, display may rest on fallback values and can still change.
   */
  isLoading: boolean;
  primaryLabel: string;
  secondaryLabel: string;
};

/**
 * Leaves out display and isLoading, so an item can't tell whether it may be shown; that has to be
 * settled before one is built.
 */
export type DiscoverMoreItem = DiscoverMoreLook &
  Pick<DiscoverMoreDisplay, 'primaryLabel' | 'secondaryLabel'>;

/**
 * The sequence matters where defaultOrder is equal. VantuCashPlus and CreditCard share 2, so
 * VantuCashPlus goes first, and CreditCard still comes ahead of CreditScore with 3 although it is
 * listed after it. GlobalTransfer and Crypto share 5 in the same way, both ahead of Invest with 6.
 * Moving an entry can therefore change what customers see.
 */
export const DISCOVER_MORE_LOOKS: DiscoverMoreLook[] = [
  {
    name: 'PayLaterPurchasePower',
    iconName: 'ProductPayLater',
    product: 'Loans',
    testID: 'discover-more-pay-later-purchase-power-cell',
    analytics: ['DiscoverMorePayLaterPurchasePower'],
    defaultOrder: 0,
  },
  {
    name: 'VantuCash',
    iconName: 'GenericFee',
    product: 'Cash',
    testID: 'discover-more-banking-cell',
    analytics: ['DiscoverMoreBanking'],
    defaultOrder: 1,
  },
  {
    name: 'VantuCashPlus',
    iconName: 'GenericFee',
    product: 'Cash',
    testID: 'discover-more-vantu-cash-plus-cell',
    analytics: ['DiscoverMoreVantuCashPlus'],
    defaultOrder: 2,
  },
  {
    name: 'CreditScore',
    iconName: 'CreditBuilderCreditMonitor',
    product: 'CreditScore',
    testID: 'discover-more-credit-monitoring-cell',
    analytics: ['DiscoverMoreCreditInsights'],
    defaultOrder: 3,
  },
  {
    name: 'CreditCard',
    iconName: 'CardCard',
    product: 'CreditCard',
    testID: 'discover-more-credit-card-cell',
    analytics: ['DiscoverMoreCreditCard'],
    defaultOrder: 2,
  },
  {
    name: 'CreditBuilder',
    iconName: 'ProductCreditBuilder',
    product: 'CreditBuilder',
    testID: 'discover-more-credit-builder-cell',
    analytics: ['DiscoverMoreCreditBuilder'],
    defaultOrder: 4,
  },
  {
    name: 'GlobalTransfer',
    iconName: 'CashControlGlobalTransfer',
    product: 'Cash',
    testID: 'discover-more-global-transfer-cell',
    analytics: ['DiscoverMoreGlobalTransfer'],
    defaultOrder: 5,
  },
  {
    name: 'Invest',
    iconName: 'ProductInvest',
    product: 'Invest',
    testID: 'discover-more-invest-cell',
    analytics: ['DiscoverMoreInvest'],
    defaultOrder: 6,
  },
  {
    name: 'Crypto',
    iconName: 'GenericFee',
    product: 'Crypto',
    testID: 'discover-more-crypto-cell',
    analytics: ['DiscoverMoreCrypto'],
    defaultOrder: 5,
  },
  {
    name: 'Wireless',
    iconName: 'GenericMobilePhone',
    product: 'Wireless',
    testID: 'discover-more-wireless-cell',
    analytics: ['DiscoverMoreWireless'],
    defaultOrder: 7,
  },
  {
    name: 'GRVFivePercent',
    iconName: 'GenericUpArrow',
    product: 'Points',
    testID: 'discover-more-grv-five-percent-cell',
    analytics: ['DiscoverMoreGRVFivePercent'],
    defaultOrder: 8,
  },
];
