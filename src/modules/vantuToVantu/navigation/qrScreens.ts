import { lazyScreen } from '@/core/navigation/lazyScreen';

/** The customer's own code, and the ways in by the codes of others. */
export const qrScreens = {
  VantuToVantuReadyToUse: {
    screen: lazyScreen(() =>
      import('../qr/VantuToVantuReadyToUseScreen').then(
        (module) => module.VantuToVantuReadyToUseScreen,
      ),
    ),
    options: { headerShown: false },
  },
};
