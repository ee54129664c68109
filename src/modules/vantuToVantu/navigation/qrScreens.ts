import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../qr/labelStrings';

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
  VantuToVantuScanQRCode: {
    screen: lazyScreen(() =>
      import('../qr/VantuToVantuScanQRCodeScreen').then(
        (module) => module.VantuToVantuScanQRCodeScreen,
      ),
    ),
    options: { title: templateTs1('vantuToVantuQRCodeLabel') },
  },
  VantuToVantuLink: {
    screen: lazyScreen(() =>
      import('../links/VantuToVantuLinkScreen').then((module) => module.VantuToVantuLinkScreen),
    ),
  },
};
