import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardBrand, FundingSource } from '@/domain/payLater/endpoints';
import '../texts/strings';

/** A way to pay a loan: held by the app, or by the partner that lends. */
export type PosLoanFinancialDevice = {
  /** The app's own have this id, the partner's the one below. */
  financial_device_id?: string;
  funding_source_id?: string;
  partner_device_id?: string;
  type: FundingSource;
  device_type: 'CARD' | 'BANK_ACCOUNT';
  card_type?: 'DEBIT';
  /** Of one that was just added, and of cards. */
  status?: string;
  brand?: CardBrand;
  display_name?: string;
  /** Of a card, like the one below. */
  last_4?: string;
  /** "EXPIRED" once its date has passed. */
  state?: string;
  /** Of a bank account, like the one below. */
  institution_name?: string;
  account_number_last_4?: string;
};

type Device = PosLoanFinancialDevice | undefined;

export const getPosLoanFinancialDeviceId = (device: Device): string =>
  device?.financial_device_id ?? device?.funding_source_id ?? '';

/** The card vault knows a payment method by the same id. */
export const getPosLoanVGSResponseId = getPosLoanFinancialDeviceId;

export const getPosLoanFinancialNameForDebit = (device: Device): string =>
  device ? device.brand || templateTs1('transferSpeedSelectorRowDebitPrimaryLabel') : '';

export const getPosLoanFinancialNameForBankAccount = (device: Device): string =>
  device ? device.institution_name || templateTs1('bankAccount') : '';

export const getPosLoanFinancialDisplayNameForDebit = (device: Device): string =>
  device?.display_name || getPosLoanFinancialNameForDebit(device);
