import type { FormAddress } from '@/core/forms/address/addressShapes';

/** The pages of a loan that is applied for in a partner's page. */
export type PosLoanOnboardingScreens = {
  PosLoanOnboardingStartPasswordlessScreen: undefined;
  PosLoanOnboardingCompletePasswordlessScreen: { phoneNumber: string; codeSentAt: number };
  PosLoanOnboardingVerifySSNScreen: undefined;
  PosLoanOnboardingEnterPasscodeScreen: undefined;
  PosLoanOnboardingProveEmailScreen: undefined;
  PosLoanOnboardingSignInByAppScreen: undefined;
  PosLoanOnboardingSetPasscodeScreen: undefined;
  PosLoanOnboardingEmailOTPStepupScreen: undefined;
  PosLoanOnboardingSmsOTPStepupScreen: undefined;
  /** `origin` names the place that the shopper comes from. */
  PosLoanOnboardingSupportChatAuthScreen: { origin: string };

  PosLoanOnboardingStartApplicationScreen: undefined;
  PosLoanOnboardingFirstLastNameScreen: undefined;
  PosLoanOnboardingContactInfoScreen: undefined;
  PosLoanOnboardingIdentityScreen: undefined;
  PosLoanOnboardingSsnScreen: undefined;
  PosLoanOnboardingProfileBeforeKCYReviewScreen: undefined;
  PosLoanOnboardingKYCReviewScreen: undefined;
  PosLoanOnboardingKYCUpdateProfileInfoScreen: undefined;
  /** Edits the previous address in the data-correction flow, and the home address otherwise. */
  PosLoanOnboardingEditHomeAddressScreenV2: { isDataCorrectionFlow?: boolean } | undefined;
  PosLoanOnboardingExistingUserScreen: undefined;
  /** Looks whether the lender has decided, unless that has just taken too long, or failed. */
  PosLoanOnboardingPendingDecisionScreen: { hasWaited?: boolean } | undefined;

  PosLoanOnboardingDataCorrectionScreen: undefined;
  PosLoanOnboardingDataCorrectionReviewScreen: undefined;
  PosLoanOnboardingVerifyIdentityScreen: {
    personaInquiryId?: string;
    personaSessionToken?: string;
  };
  PosLoanOnboardingFactaPhoneNumberScreen: undefined;
  PosLoanOnboardingFactaFinishTextSentScreen: undefined;
  PosLoanOnboardingFactaConsentScreen: undefined;

  PosLoanOnboardingOfferSelectionScreen: undefined;
  PosLoanOnboardingReviewScreen: undefined;
  PosLoanOnboardingPaymentTypeSelectionScreen: undefined;
  PosLoanOnboardingPaymentMethodSelectionScreen: undefined;
  PosLoanOnboardingAchManualEntryScreen: undefined;
  PosLoanOnboardingAchManualInfoScreen: undefined;
  PosLoanOnboardingAchManualGeneralDeclineScreen: Decline;
  PosLoanOnboardingDebitCardEntryScreen: undefined;
  /** Adds the card that was typed with its address. Nothing leads there yet. */
  PosLoanDebitCardAddressVerificationScreen: { address?: FormAddress } | undefined;
  PosLoanEditDebitCardAddressScreen: undefined;
  PosLoanSelectAddressScreen: { billingAddress: FormAddress; verifiedUSPSAddress?: FormAddress };
  PosLoanOnboardingDownpaymentCardDeclineScreen: Decline;
  PosLoanOnboardingNonDownpaymentCardDeclineScreen: Decline;
  PosLoanOnboardingDebitDeclinedScreen: undefined;
  PosLoanOnboardingCheckoutReadyScreen: undefined;

  PosLoanInStoreLoanAmountScreen: undefined;
  PosLoanInStoreApprovalScreen: undefined;
  PosLoanInStoreBarcodeScreen: { loanId?: string } | undefined;
  PosLoanInStorePurchaseCompleteScreen: undefined;

  PosLoanPrequalIncomeCheckScreen: undefined;
  PosLoanIncomeCheckLearnMoreScreen: undefined;
  PosLoanPrequalSuccessScreen: undefined;
  /** Nothing leads there yet. */
  PosLoanPreQualifiedOfferReviewScreen: undefined;
  PosLoanPrequalPurchasePowerScreen: undefined;
  PosLoanPrequalDeniedScreen: undefined;

  PosLoanOnboardingApplicationDeniedScreen: undefined;
  PosLoanOnboardingApplicationDeclinedForDeliquencyScreen: undefined;
  PosLoanOnboardingApplicationDeclinedForSecurityFreezeScreen: undefined;
  PosLoanOnboardingApplicationDeclinedCreditScoreCrossSellScreen: undefined;
  PosLoanOnboardingSystemErrorScreen: undefined;
  PosLoanOnboardingProfileMismatchErrorScreen: undefined;
  PosLoanOnboardingUnavailableScreen: undefined;
  PosLoanPrequalGenericErrorScreen: undefined;

  PosLoanOnboardingSessionExpiredModal: undefined;
  PosLoanExitSpeedbumpModal: undefined;
  PosLoanOnboardingUnassociatedUserModal: undefined;
};

/** In the lender's words, if it has any. */
type Decline = { reasonTitle?: string; reasonText?: string } | undefined;

export type PosLoanOnboardingRoute = {
  [Name in keyof PosLoanOnboardingScreens]: {
    name: Name;
    params?: PosLoanOnboardingScreens[Name];
  };
}[keyof PosLoanOnboardingScreens];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends PosLoanOnboardingScreens {}
  }
}
