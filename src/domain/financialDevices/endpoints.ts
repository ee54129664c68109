export const FINANCIAL_DEVICES_BASE_URL = 'financial-devices/v1';

/** A source of money that the financial-devices service keeps. */
export type FinancialDevice = {
  /** An account that was linked to checking has the id here that it has there. */
  financial_device_id: string;
  device_type?: 'BANK_ACCOUNT' | 'CARD';
  /** One of the customer's pockets, an account entered by hand, or one linked at its bank. */
  device_subtype?: 'POCKET' | 'MANUAL_EXTERNAL' | 'PLAID';
  /** One of `DeviceState`, or one that we don't know. */
  state?: string;
  institution_name?: string;
  account_name?: string;
  account_number_last4?: string;
  pocket_type?: string;
  pocket_is_default?: boolean;
  /** Dollars, like the one below; of pockets only. */
  available_balance?: number;
  balance?: number;
};

export const DeviceState = {
  Active: 'ACTIVE',
  SameDayMicroDepositPending: 'SAME_DAY_MICRO_DEPOSIT_PENDING',
  AutomaticMicroDepositPending: 'AUTOMATIC_MICRO_DEPOSIT_PENDING',
  ManualReviewPending: 'MANUAL_REVIEW_PENDING',
} as const;

export type FinancialDevicesArgs = {
  user_id: string;
  device_type: NonNullable<FinancialDevice['device_type']>[];
};

export type FinancialDevicesReply = { data: FinancialDevice[] };
