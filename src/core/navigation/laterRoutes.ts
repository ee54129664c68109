import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * Pages that buttons and links lead to once their product is there, and that nothing shows until then. Who
 * builds one moves its entry into the product's own `routes.ts`.
 */
export type LaterRoutes = {
  Points: NavigatorScreenParams<{
    ShareableBoostInterstitial: { isModal: true };
    RedeemPointsTransferScreen: { isModal: true };
  }>;
  Invest: NavigatorScreenParams<{
    InvestLanding: undefined;
    InvestTransactionDetail: object;
  }>;
  CryptoStack: NavigatorScreenParams<{
    CryptoLanding: undefined;
    CryptoCrossSellInterstitial: undefined;
    CryptoTransactionDetails: object;
  }>;
  Wireless: NavigatorScreenParams<{ WirelessLanding: undefined; MarketingInterstitial: undefined }>;
  Rewards: NavigatorScreenParams<{ RewardsOffersScreen: undefined }>;
  GlobalTransfer: NavigatorScreenParams<{ GlobalTransferCountrySelectScreen: undefined }>;
  CreditBuilderOnboarding: NavigatorScreenParams<{
    OnboardingCreditBuilderScreen: { hostScreen: 'HomeTab' };
  }>;
  CreditBuilderDetail: NavigatorScreenParams<{ CreditBuilderSetAsideFunds: { isModal: true } }>;

  // Pages of home, as it opens them.
  CreditBuilder: { focusOnTab: number };
  PayLaterScreen: undefined;

  // In stacks that are there.
  CrossSell: NavigatorScreenParams<Pick<LaterScreens, 'ActivateCreditInsights'>>;
  Landing: NavigatorScreenParams<{
    VantuUpsTab: NavigatorScreenParams<{ Discover: object | undefined }>;
  }>;
  MoveMoney: NavigatorScreenParams<Pick<LaterScreens, 'CheckDeposit'>>;
};

type LaterScreens = {
  ActivateCreditInsights: undefined;
  /** For customers who don't have the newer way yet. */
  CheckDeposit: undefined;
};

const LATER_SCREENS: Record<keyof LaterScreens, true> = {
  ActivateCreditInsights: true,
  CheckDeposit: true,
};

export const isLaterScreen = (name: string): boolean => name in LATER_SCREENS;
