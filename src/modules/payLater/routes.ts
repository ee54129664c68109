import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ApplicationAddress } from '@/core/profile/types';
import type { PayLaterPaymentMethod } from '@/domain/payLater/endpoints';

type Loan = { loanId: string };

type FromSheet = {
  /** The customer was about to pay, and comes back to the pay sheet. */
  openedFromSheet?: boolean;
};

export type PayLaterRoutes = {
  InProgressLoanDetails: Loan & {
    /** Opens the pay sheet, once. */
    triggerRepaymentSheet?: boolean;
    isLoanActivityLoading?: boolean;
    /** A payment has just been made: it is celebrated, once. */
    showLoanPaymentSuccessExperience?: boolean;
  };
  CompletedLoanDetails: Loan;
  ManageLoan: Loan;
  /** With the method that was just chosen and has yet to be confirmed. */
  ManageLoanAutopay: Loan & { fundingSource?: PayLaterPaymentMethod };
  ManageLoanAutopayPaymentMethod: Loan & { fundingSource?: PayLaterPaymentMethod };
  LinkDebitCard: Loan & FromSheet & { billingAddress?: ApplicationAddress };
  /** Lies over the page of the card, which keeps what was typed there. */
  LinkDebitCardBillingAddress: { address?: ApplicationAddress };
  LinkBankAccountPlaid: Loan & FromSheet;
  PausedPayment: Loan;
  PayLaterAchPaymentSubmitted: { accountName?: string } | undefined;
  PayLaterPurchasePower: undefined;
  PastPurchases: undefined;
  PayLaterWelcomeFTUX: { milestoneId?: string } | undefined;
  /** The barcode of a loan that was applied for in the app is asked for there. */
  PosLoanInStoreBarcodeScreen: Loan & { isFromApp?: boolean };
  PosLoanInStorePurchaseCompleteScreen: undefined;
};

/** The page of the product, in home's own stack. */
export type PayLaterHomeRoutes = {
  PayLaterScreen:
    | {
        /** A payment has just been made: it is celebrated, once. */
        showLoanPaymentSuccessExperience?: boolean;
      }
    | undefined;
};

export type PayLaterStackRoutes = {
  PayLater: NavigatorScreenParams<PayLaterRoutes> | undefined;
};
