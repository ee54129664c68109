import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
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
  CreditCardBalanceDetails: {
    screen: lazyScreen(() =>
      import('./balance/CreditCardBalanceDetailsScreen').then(
        (module) => module.CreditCardBalanceDetailsScreen,
      ),
    ),
    options: () => ({ title: templateTs1('accountSummary') }),
  },
  CreditCardSpendingInsightsFTUX: {
    screen: lazyScreen(() =>
      import('./insights/CreditCardSpendingInsightsFTUXScreen').then(
        (module) => module.CreditCardSpendingInsightsFTUXScreen,
      ),
    ),
    options: () => ({ title: templateTs1('spendingInsights'), header: closeButtonHeader }),
  },
  CreditCardSpendingInsights: lazyScreen(() =>
    import('./insights/CreditCardSpendingInsightsScreen').then(
      (module) => module.CreditCardSpendingInsightsScreen,
    ),
  ),
  CreditCardTransactionDetail: lazyScreen(() =>
    import('./details/CreditCardTransactionDetailScreen').then(
      (module) => module.CreditCardTransactionDetailScreen,
    ),
  ),
};
