import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Where a person is paid, in both generations. They set their own headers. */
export const sendScreens = {
  VantuToVantuTransfer: {
    screen: lazyScreen(() =>
      import('../send/VantuToVantuTransferScreen').then(
        (module) => module.VantuToVantuTransferScreen,
      ),
    ),
  },
  VantuToVantuTransferV2: {
    screen: lazyScreen(() =>
      import('../send/VantuToVantuTransferScreenV2').then(
        (module) => module.VantuToVantuTransferScreenV2,
      ),
    ),
  },
};
