import type { NavigatorScreenParams } from '@react-navigation/native';

type FromPicker = {
  /** The customer was choosing what to pay from, and goes on with that. */
  openedFromSheet?: boolean;
};

/** Accounts that bills can be paid from. */
export type FinancialDevicesRoutes = {
  FinancialDevicesLinkBankAccountManually: FromPicker | undefined;
  FinancialDevicesLinkBankAccountManuallyInfo: undefined;
  FinancialDevicesLinkBankAccountPlaid: FromPicker | undefined;
  FinancialDevicesVerifyBankAccountManual: FromPicker | undefined;
  FinancialDevicesVerifyBankAccountPlaid: FromPicker & { financialDeviceId: string };
};

export type BankLinkingRoutes = {
  /** Links an account at another bank, or finishes linking one that waits for small deposits. */
  Plaid: { action: 'LINK' } | { action: 'VERIFY'; linkedAccountId: string };
  /** Where customers come back to from pages of their bank's own. */
  ReturnFromBank: undefined;
  FinancialDevices: NavigatorScreenParams<FinancialDevicesRoutes> | undefined;
};
