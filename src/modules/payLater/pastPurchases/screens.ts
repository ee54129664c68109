import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../details/titles';

export const pastPurchaseScreens = {
  PastPurchases: {
    screen: lazyScreen(() => import('./PastPurchasesScreen'), 'PastPurchasesScreen'),
    options: () => ({ title: templateTs1('pastPurchasesTitle') }),
  },
};
