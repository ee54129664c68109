import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AddressChoice } from '@/components/cardAddress/EditCardAddressPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';

/** The pages of a loan that is applied for in the app. */
export type InAppLoanRoutes = {
  /** The first page, for who comes with a loan that a shop has ordered. */
  StartPosLoanApplicationScreen: { isAnother?: boolean } | undefined;
  PosLoanOnboardingExistingUserScreen: undefined;

  PosLoanOnboardingOfferSelectionScreen: undefined;
  PosLoanOnboardingReviewScreen: undefined;
  PosLoanOnboardingCheckoutReadyScreen: undefined;

  PosLoanOnboardingPaymentTypeSelectionScreen: undefined;
  PosLoanOnboardingPaymentMethodSelectionScreen: undefined;
  PosLoanOnboardingDebitCardEntryScreen: undefined;
  PosLoanDebitCardAddressVerificationScreen: { address?: FormAddress } | undefined;
  PosLoanEditDebitCardAddressScreen: undefined;
  PosLoanSelectAddressScreen: AddressChoice;
  PosLoanOnboardingDebitDeclinedScreen: undefined;
  PosLoanOnboardingAchManualEntryScreen: undefined;
  PosLoanOnboardingAchManualInfoScreen: undefined;
  /** Another try with the same account may help, or not. */
  PosLoanOnboardingAchManualErrorScreen: { canTryAgain: boolean };

  PosLoanOnboardingFactaConsentScreen: undefined;
  PosLoanOnboardingFactaPhoneNumberScreen: undefined;
  PosLoanOnboardingFactaFinishTextSentScreen: undefined;

  PosLoanInStoreLoanAmountScreen: undefined;
  PosLoanInStoreApprovalScreen: undefined;
  /** Whoever comes for a loan is led back to one that they haven't used. */
  PosLoanInStoreBarcodeScreen: { isFoundAgain?: boolean } | undefined;
  PosLoanInStorePurchaseCompleteScreen: undefined;

  PosLoanPrequalDiscoverScreen: undefined;
  StartPrequalInAppApplicationScreen: undefined;
  PosLoanPrequalEligibilityCheckScreen: undefined;
  PosLoanPrequalIncomeCheckScreen: undefined;
  PosLoanIncomeCheckLearnMoreScreen: undefined;
  PosLoanPrequalItemSuccessScreen: undefined;
  PosLoanPrequalCategorySuccessScreen: undefined;
  PosLoanPreQualInAppOfferReviewScreen: undefined;
  /** Nothing leads there yet. */
  PosLoanPreQualifiedOfferReviewScreen: undefined;

  PosLoanInAppPrequalDeniedScreen: undefined;
  PosLoanPrequalDeniedScreen: undefined;
  PosLoanOnboardingApplicationDeniedScreen: undefined;
  PosLoanOnboardingSystemErrorScreen: undefined;
  PosLoanInAppPrequalOnboardingSystemErrorScreen: undefined;
  PosLoanUnavailableScreen: undefined;
  PosLoanOnboardingUnavailableScreen: undefined;
  PosLoanOnboardingSessionExpiredModal: undefined;
  PosLoanOnboardingUnassociatedUserModal: undefined;
  PosLoanExitSpeedbumpModal: undefined;
};

export type InAppLoanStackRoutes = {
  OnboardingPosLoanStack: NavigatorScreenParams<InAppLoanRoutes> | undefined;
};
