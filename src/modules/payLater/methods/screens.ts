import { lazyScreen } from '@/core/navigation/lazyScreen';

/** New ways to pay. */
export const methodScreens = {
  LinkDebitCard: lazyScreen(() => import('./LinkDebitCardScreen'), 'LinkDebitCardScreen'),
  LinkDebitCardBillingAddress: {
    screen: lazyScreen(
      () => import('./LinkDebitCardBillingAddressScreen'),
      'LinkDebitCardBillingAddressScreen',
    ),
    // The form brings its own.
    options: { headerShown: false },
  },
};
