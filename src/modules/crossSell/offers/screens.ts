import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

/** What offers the checking account, and what tells its customers more of it. */
export const offerScreens: CrossSellScreens = {
  DDACrossSellInterstitial: {
    component: lazyScreen(() =>
      import('./DDACrossSellInterstitialScreen').then((m) => m.DDACrossSellInterstitialScreen),
    ),
    header: 'offer',
  },
  DDACrossSellInterstitialTamlo: {
    component: lazyScreen(() =>
      import('./DDACrossSellInterstitialTamloScreen').then(
        (m) => m.DDACrossSellInterstitialTamloScreen,
      ),
    ),
    header: 'offer',
  },
  DDACrossSellPOSGreenTicketInterstitial: {
    component: lazyScreen(() =>
      import('./DDACrossSellPOSGreenTicketInterstitial').then(
        (m) => m.DDACrossSellPOSGreenTicketInterstitial,
      ),
    ),
    header: 'offer',
  },
  DDADebitRewardsCrossSellInterstitial: {
    component: lazyScreen(() =>
      import('./DDADebitRewardsCrossSellInterstitialScreen').then(
        (m) => m.DDADebitRewardsCrossSellInterstitialScreen,
      ),
    ),
    header: 'offer',
  },
  GasRewardsInterstitial: {
    component: lazyScreen(() =>
      import('./GasRewardsInterstitialScreen').then((m) => m.GasRewardsInterstitialScreen),
    ),
    header: 'offer',
  },
  PointsCashXSellInterstitial: {
    component: lazyScreen(() =>
      import('./PointsCashXSellInterstitial').then((m) => m.PointsCashXSellInterstitial),
    ),
    header: 'offer',
  },
  WalletDDACrossSellInterstitialComparison: {
    component: lazyScreen(() =>
      import('./WalletDDACrossSellInterstitialComparison').then(
        (m) => m.WalletDDACrossSellInterstitialComparison,
      ),
    ),
    header: 'offer',
  },
  CreditBuilderInterstitialScreen: {
    component: lazyScreen(() =>
      import('./CreditBuilderInterstitialScreen').then((m) => m.CreditBuilderInterstitialScreen),
    ),
    header: 'creditBuilder',
  },
  DDATamloEcomCrossSellInterstitial: {
    component: lazyScreen(() =>
      import('./DDATamloEcomCrossSellInterstitialScreen').then(
        (m) => m.DDATamloEcomCrossSellInterstitialScreen,
      ),
    ),
    header: 'offer',
  },
  DDAHowItWorks: {
    component: lazyScreen(() => import('./DDAHowItWorksScreen').then((m) => m.DDAHowItWorksScreen)),
    header: 'offer',
  },
  VantuCashPlusInterstitialCrossSell: {
    component: lazyScreen(() =>
      import('./cashPlusOffers').then((m) => m.VantuCashPlusInterstitialCrossSellScreen),
    ),
    header: 'nextOffer',
    hasNoTitle: true,
  },
  VantuCashPlusInterstitialComparison: {
    component: lazyScreen(() =>
      import('./cashPlusOffers').then((m) => m.VantuCashPlusInterstitialComparison),
    ),
    header: 'nextOffer',
    hasNoTitle: true,
  },
  DirectDepositInterstitialCrossSell: {
    component: lazyScreen(() =>
      import('./DirectDepositInterstitialCrossSellScreen').then(
        (m) => m.DirectDepositInterstitialCrossSellScreen,
      ),
    ),
    header: 'nextOffer',
    hasNoTitle: true,
  },
};
