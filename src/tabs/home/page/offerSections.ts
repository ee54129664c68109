import type { HomeSection } from './HomeSection';
import { lazySection } from './lazySection';

/** What the customer could take up, at the end of the page. */
export const OFFER_SECTIONS: HomeSection[] = [
  {
    key: 'creditCardFirstSteps',
    product: 'showCreditCardCard',
    Section: lazySection(() =>
      import('../cards/creditCard/CreditCardFirstSteps').then(
        (module) => module.CreditCardFirstSteps,
      ),
    ),
  },
  {
    key: 'creditInsightsUnlock',
    Section: lazySection(() =>
      import('../cards/creditInsights/CreditInsightsUnlockCard').then(
        (module) => module.CreditInsightsUnlockCard,
      ),
    ),
  },
  {
    key: 'cryptoWelcomePromo',
    Section: lazySection(() =>
      import('../cards/crypto/CryptoWelcomePromoCard').then(
        (module) => module.CryptoWelcomePromoCard,
      ),
    ),
  },
  {
    key: 'walletWelcomeBonus',
    Section: lazySection(() =>
      import('../tiles/PointsWalletPromotionTile').then(
        (module) => module.PointsWalletPromotionTile,
      ),
    ),
  },
  {
    key: 'discoverMore',
    Section: lazySection(() =>
      import('../cards/discoverMore/DiscoverMore').then((module) => module.DiscoverMore),
    ),
  },
];
