import { lazyScreen } from '@/core/navigation/lazyScreen';

/** New ways to pay. */
export const methodScreens = {
  LinkDebitCard: lazyScreen(() =>
    import('./LinkDebitCardScreen').then((module) => module.LinkDebitCardScreen),
  ),
  LinkDebitCardBillingAddress: {
    screen: lazyScreen(() =>
      import('./LinkDebitCardBillingAddressScreen').then(
        (module) => module.LinkDebitCardBillingAddressScreen,
      ),
    ),
    // The form brings its own.
    options: { headerShown: false },
  },
};
