import type { PocketIconConfig } from '@/domain/banking/endpoints';

export const FINANCIAL_DEVICES_BASE_URL = 'financial-devices/v1';

/** A source of money that the financial-devices service keeps. */
export type FinancialDevice = {
  financial_device_id: string;
  device_type?: 'BANK_ACCOUNT' | 'CARD';
  /** One of the customer's pockets, an account entered by hand, or one linked at its bank. */
  device_subtype?: 'POCKET' | 'MANUAL_EXTERNAL' | 'PLAID';
  /** One of `DeviceState`, or one that we don't know. */
  state?: string;
  institution_name?: string;
  account_name?: string;
  account_number_last4?: string;
  created_date?: string;
  pocket_type?: string;
  pocket_is_default?: boolean;
  pocket_icon_config?: PocketIconConfig;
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

type StateFilter = { state: readonly string[] };

/** Each filter narrows its own kind of account and leaves the others alone. */
export type FinancialDevicesArgs = {
  user_id: string;
  device_type: NonNullable<FinancialDevice['device_type']>[];
  pocket?: { pocket_is_default: boolean };
  manual_external?: StateFilter;
  plaid?: StateFilter;
};

/** After an account was added, the new one comes first. */
export type FinancialDevicesReply = { data: FinancialDevice[] };

export type FinancialDeviceReply = { financial_device?: FinancialDevice };

/** With a device, to finish what its linking began. */
export type PlaidTokenArgs = { financial_device_id?: string };
export type PlaidTokenReply = { link_token: string };

export type AddPlaidDeviceArgs = { plaid_public_token: string };

export type AddManualDeviceArgs = { account_number: string; routing_number: string };
