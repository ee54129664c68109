/*
 * Maps the provider's service option codes to the words on the screens and to the kinds of
 * transfer the code tells apart. One table holds string keys for each code, and the functions look
 * up the key and have templateTs1 make the text. Codes missing from the table are expected, so
 * each lookup allows for them.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferServiceOption } from './endpoints';
import './strings';

/**
 * The fields hold keys of the string table, not texts.
 */
type Words = {
  label: string;
  /** What the one who pays out is called. */
  receiveOption: string;
  /** Stands above what the one who pays out must know. */
  depositTitle?: string;
};

/**
 * Shared by both pickup codes and also compared by identity, so it must stay one object.
 */
const CASH_PICKUP: Words = {
  label: 'globalTransferCashPickupServiceOptionLabel',
  receiveOption: 'globalTransferQuoteReceiveOptionLabelPickupLocation',
};

const WORDS: Partial<Record<string, Words>> = {
  WILL_CALL: CASH_PICKUP,
  WILLCALL_TO: CASH_PICKUP,
  BANK_DEPOSIT: {
    label: 'globalTransferBankDepositServiceOptionLabel',
    receiveOption: 'globalTransferQuoteReceiveOptionLabelBank',
    depositTitle: 'globalTransferAccountDepositFieldsIntakeHeaderTitleBank',
  },
  DIRECT_TO_ACCT: {
    label: 'globalTransferMobileWalletDepositServiceOptionLabel',
    receiveOption: 'globalTransferQuoteReceiveOptionLabelWalletProvider',
    depositTitle: 'globalTransferAccountDepositFieldsIntakeHeaderTitleWallet',
  },
  HOME_DELIVERY: {
    label: 'globalTransferHomeDeliveryServiceOptionLabel',
    receiveOption: 'globalTransferQuoteReceiveOptionLabelDeliveryProvider',
    depositTitle: 'globalTransferAccountDepositFieldsIntakeHeaderTitleHome',
  },
};

/**
 * True only for entries that are this very object; a copy with the same words would not count as
 * cash pickup.
 */
export const isCashPickupGlobalTransfer = (code: string): boolean => WORDS[code] === CASH_PICKUP;
export const isBankOrWalletTransfer = (code: string): boolean =>
  code === 'BANK_DEPOSIT' || code === 'DIRECT_TO_ACCT';

/**
 * An unknown code gives undefined here, where the two header functions below fall back to a
 * general text.
 */
export function makeReadableServiceOptionLabel(code: string): string | undefined {
  const key = WORDS[code]?.label;
  return key && templateTs1(key);
}

export const makeExchangeOptionReceiveOptionHeaderLabel = (code = '') =>
  templateTs1(WORDS[code]?.receiveOption ?? 'globalTransferQuoteReceiveOptionLabelFallback');

/**
 * Cash pickup has no depositTitle, so it gets the fallback just as an unknown code does.
 */
export const makeDepositFieldsIntakeHeaderTitle = (code: string) =>
  templateTs1(
    WORDS[code]?.depositTitle ?? 'globalTransferAccountDepositFieldsIntakeHeaderTitleFallback',
  );

/** Who pays out, or that anybody does. */
export const makeReadableServiceOptionDisplayName = (offer: GlobalTransferServiceOption): string =>
  offer.service_option_routing_name ??
  (offer.service_option_code === 'WILL_CALL'
    ? (templateTs1('globalTransferCashPickupAnyLocationText') ?? '')
    : offer.service_option_name);
