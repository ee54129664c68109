import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ProductName } from 'vantu-ui/theme/productNames';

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
  isLoading: boolean;
  primaryLabel: string;
  secondaryLabel: string;
};

export type DiscoverMoreItem = DiscoverMoreLook &
  Pick<DiscoverMoreDisplay, 'primaryLabel' | 'secondaryLabel'>;
