import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PiiField } from '@/core/onboarding/OnboardingApplication';
import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';

/** The offers of a checking account to customers of another product. */
type OfferRoutes = {
  DDACrossSellInterstitial: undefined;
  DDACrossSellInterstitialTamlo: undefined;
  DDACrossSellPOSGreenTicketInterstitial: undefined;
  CreditBuilderInterstitialScreen: { returnToScreen?: string } | undefined;
  DDAHowItWorks: undefined;
  DDATamloEcomCrossSellInterstitial: undefined;
  DDADebitRewardsCrossSellInterstitial: { data: DebitRewardOfferData };
  GasRewardsInterstitial: undefined;
  PointsCashXSellInterstitial: undefined;
  WalletDDACrossSellInterstitialComparison: undefined;
  VantuCashPlusInterstitialCrossSell: { shouldFreeSequencer?: boolean } | undefined;
  VantuCashPlusInterstitialComparison: { shouldFreeSequencer?: boolean } | undefined;
  /** `vantuCashPlusGrovaneXSell`: the customer came for the cash back of the paid tier. */
  DirectDepositInterstitialCrossSell: { vantuCashPlusGrovaneXSell?: boolean } | undefined;
};

/** The application itself, for those whose identity isn't on file. */
type ApplicationRoutes = {
  CrossSellBankingAddressReview: undefined;
  CrossSellBankingName: undefined;
  CrossSellBankingContactInfo: undefined;
  CrossSellBankingHomeAddress: undefined;
  CrossSellBankingIdentityInterstitial: undefined;
  CrossSellBankingIdentity: undefined;
  CrossSellBankingReview: undefined;
  CrossSellBankingVerifyName: undefined;
  CrossSellBankingVerifyDOB: undefined;
  CrossSellBankingVerifySSN: undefined;
  CrossSellBankingStartIdentityVerification: undefined;
  CrossSellBankingManualReview: undefined;
  CrossSellBankingApplicationDenied: undefined;
  CrossSellBankingApplicationError: undefined;
};

/** For those whose identity is on file: one page, and what the bank may ask besides. */
type KnownCustomerRoutes = {
  CrossSellBankingMailingAddress: undefined;
  DDACrossSellApplicationDenied: undefined;
  DDACrossSellManualReviewRequired: undefined;
  DDACrossSellVerifyPiiStepupScreen: { stepUpType: PiiField };
  DDANonKYCCrossSellIDVStepUpScreen: undefined;
  DDACrossSellEcomStepUpSpeedbump: undefined;
  TamloDDACrossSellApplicationApprovedScreen: undefined;
};

/** The credit score, for those who don't have it in the app. */
export type CreditScoreOfferRoutes = {
  ActivateCreditInsights: undefined;
  CreditInsightsErrorScreen: { errorTitle?: string; errorMessage?: string } | undefined;
};

export type CrossSellRoutes = OfferRoutes &
  CreditScoreOfferRoutes &
  ApplicationRoutes &
  KnownCustomerRoutes;

export type CrossSellStackRoutes = {
  CrossSell: NavigatorScreenParams<CrossSellRoutes> | undefined;
};
