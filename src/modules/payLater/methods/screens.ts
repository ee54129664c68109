import { lazyScreen } from '@/core/navigation/lazyScreen';

/** New ways to pay. */
export const methodScreens = {
  LinkDebitCard: lazyScreen(() =>
    import('./LinkDebitCardScreen').then((module) => module.LinkDebitCardScreen),
  ),
  LinkDebitCardBillingAddress: lazyScreen(() =>
    import('./LinkDebitCardBillingAddressScreen').then(
      (module) => module.LinkDebitCardBillingAddressScreen,
    ),
  ),
};
