import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { CryptoRecurringFrequency } from '@/domain/crypto/endpoints';
import type { CryptoOrderReviewParams } from '@/domain/crypto/orderReview';

/** Coins are named by their symbols, such as "BTC". Amounts are dollars unless said. */
export type CryptoRoutes = {
  CryptoLanding: undefined;
  CryptoCrossSellInterstitial: undefined;
  CryptoAssetSelection: undefined;

  CryptoOnboardingEntrance: undefined;
  CryptoEmailOTP: { email: string };
  /** Without an address the form starts empty. */
  CryptoUpdateEmail: { email?: string } | undefined;
  CryptoAgreements: undefined;
  CryptoPendingApplicationScreen: undefined;
  CryptoDeclinedApplicationScreen: undefined;
  CryptoOnboardingGenericError: undefined;
  CryptoExitSpeedbumpModal: undefined;

  CryptoDetails: {
    symbol: string;
    /** The device id of a debit card that was just added to buy with. */
    returnToBuyWithWalletDeviceId?: string;
  };
  CryptoInfoScreen: undefined;

  CryptoAmountScreen: {
    /** What pays for a buy, or the pocket that a sell goes to; empty when there is none. */
    accountId: string;
    isSell: boolean;
    /** What the customer has of the coin is worth so much. */
    holdingAmount?: number;
    /** The same in coins. */
    currencyAmount?: number;
  };
  CryptoOrderReview: CryptoOrderReviewParams;
  /** `fromOnboarding` when the price couldn't be had at the end of it. */
  CryptoOrderError: {
    fromOnboarding: boolean;
    /** The price fell, and the customer's coins aren't worth that much anymore. */
    isTooMuch?: boolean;
  };
  CryptoOrderConfirmation: {
    /** Absent where it couldn't be read. */
    orderId?: string;
    /** The card that has paid for it has brought so many dollars into checking. */
    cardPaid?: number;
    amount: number;
    symbol: string;
    isSell: boolean;
    isPending: boolean;
    isRecurringBuy: boolean;
    frequency: CryptoRecurringFrequency;
    /** As the review has shown it. */
    startingDateText: string;
    fromRecurringBuysSettings?: boolean;
  };

  CryptoSettings: undefined;
  /** Of all coins without a symbol. */
  CryptoTransactionHistory: { symbol?: string; fromSettings: boolean };
  CryptoTransactionDetails: {
    orderId: string;
    finxactTransactionId?: string;
    showRelatedTransaction?: boolean;
  };
  CryptoRecurringBuys: { fromTransactionDetails?: boolean } | undefined;
  CryptoRecurringBuysBuy: undefined;
  CryptoRecurringBuyTransactionDetails: {
    amount: number;
    frequency: string;
    /** The name of the pocket that pays. */
    from: string;
    recurringOrderId: string;
    symbol: string;
    nextBuy: string;
  };
};

/** For the screens of the stack, to open each other. */
export type CryptoNavigation = NativeStackNavigationProp<CryptoRoutes>;

export type CryptoStackRoutes = { CryptoStack: NavigatorScreenParams<CryptoRoutes> | undefined };
