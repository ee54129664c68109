import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** What went over the card. */
export const activityScreens = {
  CreditCardActivity: {
    screen: lazyScreen(() =>
      import('./CreditCardActivityScreen').then((module) => module.CreditCardActivityScreen),
    ),
    options: () => ({ title: templateTs1('activity') }),
  },
  CreditCardTransactionDetail: lazyScreen(() =>
    import('./details/CreditCardTransactionDetailScreen').then(
      (module) => module.CreditCardTransactionDetailScreen,
    ),
  ),
};
