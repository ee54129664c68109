import { lazyScreen } from '@/core/navigation/lazyScreen';

/** What the customer can still buy and pay later. */
export const purchasePowerScreens = {
  PayLaterPurchasePower: lazyScreen(() => import('./PurchasePowerScreen'), 'PurchasePowerScreen'),
};
