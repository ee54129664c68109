import type { WalletOnboardingScreens } from '../stack/screens';

/** For customers who come on their own, or from the workplace product. */
export const organicScreens: WalletOnboardingScreens = {};
