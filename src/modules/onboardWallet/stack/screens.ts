import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { WalletOnboardingRoutes } from '../routes';
import type { WalletHeader } from './walletHeaders';

/** The screens of one way into the wallet, as the stack takes them in. */
export type WalletOnboardingScreens = Partial<
  Record<keyof WalletOnboardingRoutes, ScreenEntry<WalletHeader>>
>;
