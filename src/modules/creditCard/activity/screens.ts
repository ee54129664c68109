import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** What went over the card. */
export const activityScreens = {
  CreditCardActivity: {
    screen: lazyScreen(() => import('./CreditCardActivityScreen'), 'CreditCardActivityScreen'),
    options: () => ({ title: templateTs1('activity') }),
  },
  CreditCardBalanceDetails: {
    screen: lazyScreen(
      () => import('./balance/CreditCardBalanceDetailsScreen'),
      'CreditCardBalanceDetailsScreen',
    ),
    options: () => ({ title: templateTs1('accountSummary') }),
  },
  CreditCardSpendingInsightsFTUX: {
    screen: lazyScreen(
      () => import('./insights/CreditCardSpendingInsightsFTUXScreen'),
      'CreditCardSpendingInsightsFTUXScreen',
    ),
    options: () => ({ title: templateTs1('spendingInsights'), header: closeButtonHeader }),
  },
  CreditCardSpendingInsights: lazyScreen(
    () => import('./insights/CreditCardSpendingInsightsScreen'),
    'CreditCardSpendingInsightsScreen',
  ),
  CreditCardTransactionDetail: lazyScreen(
    () => import('./details/CreditCardTransactionDetailScreen'),
    'CreditCardTransactionDetailScreen',
  ),
};
