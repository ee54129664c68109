import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import type { ProfileRoutes } from '@/tabs/profile/routes';

type TransferStart = {
  transferType: TransferType;
  /** Empty: nothing is chosen yet. */
  fromAccountId: string;
  toAccountId: string;
  /** Names this attempt, so that it moves money once. */
  idempotencyKey: string;
};

/** The screens that the menu leads to, as it opens them. */
export type CashControlRoutes = {
  MoveMoney: NavigatorScreenParams<{
    VantuToVantuRecipientSearch: undefined;
    VantuToVantuLanding: undefined;
    VantuToVantuLandingV2: undefined;
    Transfer: TransferStart;
    TransferMoney: TransferStart;
    AddMoney: TransferStart;
    BillPayLanding: undefined;
    BillPay: undefined;
    CashBarcodeGeneration: { direction: 'to' };
    CheckDepositV2: undefined;
    CheckDepositCrossSellInterstitial: undefined;
    WithdrawCashLandingScreen: undefined;
    MailACheckAmountV2: { isEdit: false };
    DirectDeposit: Record<string, never>;
    LinkedAccounts: undefined;
    RecurringTransfers: undefined;
    FennixDepositAmount: undefined;
  }>;
  GlobalTransfer: NavigatorScreenParams<{
    GlobalTransferFTUXScreen: { canSeeFTUXScreenAgain: boolean };
    GlobalTransferCountrySelectScreen: undefined;
  }>;
  CardSwitcher: NavigatorScreenParams<{ Knot: undefined; CardSwitcherInterstitial: undefined }>;
  Profile: NavigatorScreenParams<ProfileRoutes>;
};

type Stack = keyof CashControlRoutes;

/** A stack and the screen in it. */
export type CashControlTarget = { [Name in Stack]: [Name, CashControlRoutes[Name]] }[Stack];
