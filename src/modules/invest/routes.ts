import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import type { AssetCategoryData } from '@/domain/invest/assetRecords';
import type { InvestBeneficiary } from '@/domain/invest/endpoints';

/** Comes back from adding a debit card to buy with. */
type WithNewCard = {
  /** The device id of the card. */
  returnToBuyWithWalletDeviceId?: string;
};

/** Shares and funds are named by their symbols. */
export type InvestRoutes = {
  InvestLanding: undefined;
  AssetSearch: undefined;
  AssetCategory: { category: AssetCategoryData };
  AssetDetails: WithNewCard & { symbol: string; accountId?: string };

  AmountEntry: WithNewCard & { isSell: boolean; accountId?: string };
  InvestConfirmation: WithNewCard & { isSell: boolean };
  InvestOrderResolution: {
    orderId: string;
    /** Empty where the buy doesn't repeat. */
    recurringOrderId: string;
    /** The buy was made, but it doesn't repeat, or nobody knows. */
    recurringFailure?: 'refused' | 'unknown';
    /** The customer came to set up a recurring investment. */
    fromSettings?: boolean;
    isDayTrade?: boolean;
    /** The card that has paid for it has brought so many dollars into checking. */
    cardPaid?: number;
    /** Why there is no order, or why nobody knows, and what became of the money. */
    failure?: ErrorModalPayload;
    /** Nobody knows, so that there is nothing to try again. */
    mayBeMade?: boolean;
  };

  TransactionHistory: { symbol: string };
  InvestTransactionDetail: {
    orderId?: string;
    /** These four name the banking transaction, or the hold, that the order is tied to. */
    trnId?: string;
    trnSequence?: number;
    holdId?: string;
    type?: string;
  };

  Settings: undefined;
  RecurringInvestments: undefined;
  RecurringInvestmentDetails: { recurringOrderId: string };
  RecurringInvestmentSearch: undefined;

  InvestBeneficiariesAndTrustedContact: undefined;
  InvestBeneficiaryPercentage: { beneficiaries: InvestBeneficiary[]; isRemoval?: boolean };
  /** Without an index a new one is added to the list. */
  InvestLinkBeneficiaryScreen: { beneficiaries: InvestBeneficiary[]; index?: number };
  InvestLinkTrustedContactScreen: undefined;

  CrossSellInterstitial: undefined;
  VerifyPII: undefined;
  RegulatoryScreen: undefined;
  CompanyAndTicker: undefined;
  /** Comes back from the next with the address. */
  FinanceScreen: { address?: FormAddress } | undefined;
  EmployerAddress: { allowPoBoxes?: boolean; address?: FormAddress } | undefined;
  AccountAgreement: undefined;
  ApplicationPending: undefined;
  ApplicationDeclined: undefined;
  ExitSpeedbumpModal: undefined;

  InvestConfirmAddress: undefined;
  /** The address that was entered belongs to another account. */
  InvestEmailUpdate: { isTaken?: boolean } | undefined;
  VerifyOTPCode: {
    otpSentTo: string;
    verificationType: 'EMAIL' | 'PHONE';
    context: string;
    product?: 'Invest';
  };
  InvestProfileChangeDenied: undefined;
};

/** For the screens of the stack, to open each other. */
export type InvestNavigation = NativeStackNavigationProp<InvestRoutes>;

export type InvestStackRoutes = { Invest: NavigatorScreenParams<InvestRoutes> | undefined };
