import type { ContentAssets } from '@/core/api/families/contentfulApi';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { notFound } from '../../framework/ApiError.ts';
import { asPartner } from '../../framework/partnersHosts.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { boost } from './boost.ts';
import { coinsIntoWallet } from './coinsIntoWallet.ts';
import { pointsIntoMoney } from './pointsIntoMoney.ts';

const ANIMATIONS: Record<string, object> = {
  'how-to-add-money-interstitial': coinsIntoWallet,
  'how-to-redeem-points-interstitial': pointsIntoMoney,
  'points-boost': boost({ isOn: false }),
  'points-boost-active': boost({ isOn: true }),
  'crypto-cross-sell-interstitial': coinsIntoWallet,
  'crypto-ftux-promo': coinsIntoWallet,
};

export const content: Service = {
  at: STAND_IN_PATHS.CONTENT,
  routes: [
    openGet<ContentAssets>('/spaces/:space/environments/:environment/assets', ({ headers }) => ({
      items: Object.keys(ANIMATIONS).map((id) => ({
        sys: { id },
        fields: {
          title: id,
          file: {
            url: asPartner(`//${headers.get('host')}${STAND_IN_PATHS.CONTENT}/files/${id}.json`),
            contentType: 'application/json',
            fileName: `${id}.json`,
          },
        },
      })),
    })),
    openGet('/files/:file', ({ params: { file = '' } }) => {
      const animation = ANIMATIONS[file.replace(/\.json$/, '')];
      if (!animation) throw notFound();
      return animation;
    }),
  ],
};
