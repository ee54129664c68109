import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

/** What offers the checking account, and what tells its customers more of it. */
export const offerScreens: CrossSellScreens = {
  DDACrossSellInterstitial: {
    component: lazyScreen(
      () => import('./DDACrossSellInterstitialScreen'),
      'DDACrossSellInterstitialScreen',
    ),
    header: 'offer',
  },
  DDACrossSellInterstitialTamlo: {
    component: lazyScreen(
      () => import('./DDACrossSellInterstitialTamloScreen'),
      'DDACrossSellInterstitialTamloScreen',
    ),
    header: 'offer',
  },
  DDACrossSellPOSGreenTicketInterstitial: {
    component: lazyScreen(
      () => import('./DDACrossSellPOSGreenTicketInterstitial'),
      'DDACrossSellPOSGreenTicketInterstitial',
    ),
    header: 'offer',
  },
  DDADebitRewardsCrossSellInterstitial: {
    component: lazyScreen(
      () => import('./DDADebitRewardsCrossSellInterstitialScreen'),
      'DDADebitRewardsCrossSellInterstitialScreen',
    ),
    header: 'offer',
  },
  GasRewardsInterstitial: {
    component: lazyScreen(
      () => import('./GasRewardsInterstitialScreen'),
      'GasRewardsInterstitialScreen',
    ),
    header: 'offer',
  },
  PointsCashXSellInterstitial: {
    component: lazyScreen(
      () => import('./PointsCashXSellInterstitial'),
      'PointsCashXSellInterstitial',
    ),
    header: 'offer',
  },
  WalletDDACrossSellInterstitialComparison: {
    component: lazyScreen(
      () => import('./WalletDDACrossSellInterstitialComparison'),
      'WalletDDACrossSellInterstitialComparison',
    ),
    header: 'offer',
  },
  CreditBuilderInterstitialScreen: {
    component: lazyScreen(
      () => import('./CreditBuilderInterstitialScreen'),
      'CreditBuilderInterstitialScreen',
    ),
    header: 'creditBuilder',
  },
  DDATamloEcomCrossSellInterstitial: {
    component: lazyScreen(
      () => import('./DDATamloEcomCrossSellInterstitialScreen'),
      'DDATamloEcomCrossSellInterstitialScreen',
    ),
    header: 'offer',
  },
  DDAHowItWorks: {
    component: lazyScreen(() => import('./DDAHowItWorksScreen'), 'DDAHowItWorksScreen'),
    header: 'offer',
  },
  VantuCashPlusInterstitialCrossSell: {
    component: lazyScreen(
      () => import('./cashPlusOffers'),
      'VantuCashPlusInterstitialCrossSellScreen',
    ),
    header: 'nextOffer',
    hasNoTitle: true,
  },
  VantuCashPlusInterstitialComparison: {
    component: lazyScreen(() => import('./cashPlusOffers'), 'VantuCashPlusInterstitialComparison'),
    header: 'nextOffer',
    hasNoTitle: true,
  },
  DirectDepositInterstitialCrossSell: {
    component: lazyScreen(
      () => import('./DirectDepositInterstitialCrossSellScreen'),
      'DirectDepositInterstitialCrossSellScreen',
    ),
    header: 'nextOffer',
    hasNoTitle: true,
  },
};
