import type { ContentAssets } from '@/core/api/families/contentfulApi';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { coinsIntoWallet } from './coinsIntoWallet.ts';
import { pulse } from './pulse.ts';

const ANIMATIONS = [
  'how-to-add-money-interstitial',
  'how-to-redeem-points-interstitial',
  'points-boost',
  'points-boost-active',
  'crypto-buy-evergreen',
  'crypto-cross-sell-interstitial',
  'crypto-ftux-visual',
  'crypto-buy-moment',
  'crypto-buy-recurring',
  'crypto-ftux-promo',
];

const WITH_COINS = [
  'how-to-add-money-interstitial',
  'crypto-cross-sell-interstitial',
  'crypto-ftux-promo',
];

export const content: Service = {
  at: STAND_IN_PATHS.CONTENT,
  routes: [
    openGet<ContentAssets>('/spaces/:space/environments/:environment/assets', ({ headers }) => ({
      items: ANIMATIONS.map((id) => ({
        sys: { id },
        fields: {
          title: id,
          file: {
            url: `//${headers.get('host')}${STAND_IN_PATHS.CONTENT}/files/${id}.json`,
            contentType: 'application/json',
            fileName: `${id}.json`,
          },
        },
      })),
    })),
    openGet('/files/:file', ({ params }) =>
      WITH_COINS.some((id) => params.file === `${id}.json`) ? coinsIntoWallet : pulse,
    ),
  ],
};
