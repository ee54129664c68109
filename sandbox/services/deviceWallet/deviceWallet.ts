import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { walletSheetPage } from './walletSheetPage.ts';

/** Plays the wallet of a phone: whoever is in front of its sheet says how the payment ends. */
export const deviceWallet: Service = {
  at: STAND_IN_PATHS.DEVICE_WALLET,
  routes: [
    openGet(
      '/sheet',
      () =>
        new Response(walletSheetPage, { headers: { 'content-type': 'text/html; charset=utf-8' } }),
    ),
  ],
};
