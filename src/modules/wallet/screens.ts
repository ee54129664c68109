import { setStackScreens } from '@/core/navigation/hasRoute';
import type { WalletRoutes } from './routes';

const SCREENS: (keyof WalletRoutes)[] = [
  'AddCardScreen',
  'AddCardBillingAddress',
  'CardSettings',
  'EditCardBillingAddress',
  'WalletTransactionDetails',
  'WalletFTUXIntroInterstitial',
  'WalletOnlyFTUXScreen',
  'WalletOnlyReferral',
  'WelcomeBonusDetails',
  'WalletOffersInfoInterstitial',
  'TamloApplicationDenied',
];

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('Wallet', SCREENS);
