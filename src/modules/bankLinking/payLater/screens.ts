import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Accounts at other banks that loans can be paid from. */
export const payLaterBankScreens = {
  LinkBankAccountPlaid: {
    screen: lazyScreen(() => import('./LinkBankAccountPlaidScreen'), 'LinkBankAccountPlaidScreen'),
    options: { presentation: 'containedModal', gestureEnabled: false },
  },
} as const;
