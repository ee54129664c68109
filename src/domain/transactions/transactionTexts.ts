import { trimAndLowerCase } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction as Row } from './endpoints';
import {
  isCryptoTransactionType,
  isDebitOctTransactionType,
  isVantuToVantuType,
} from './transactionKinds';
import { TRN_CODE } from './trnCodes';
import './strings';

/** What the row is called where a list has no room for its parties. */
export function getTransactionHeader({ trn_code, client_display, description }: Row): string {
  if (isVantuToVantuType(trn_code)) return templateTs1('vantuToVantu');
  return client_display?.title || description || '';
}

/** Where it happened, or what else there is to say under the title. */
export const transactionClientDisplayLocation = (row: Row): string | undefined =>
  row.client_display?.description;

/** Leaves the other party's name of a description such as "From Anna". */
export const cleanseDescription = (description: string | undefined): string | undefined =>
  description?.replace(templateTs1('removeFrom'), '').replace(templateTs1('removeTo'), '');

export const isCleanDirectDepositTitle = (title: string): boolean =>
  trimAndLowerCase(title).includes(templateTs1('directDeposit'));

type HeldTransaction = { category?: string; trnCode?: string; isPendingSMSVerification?: boolean };

const cleanseCategory = (category = 'other'): string =>
  category.replace(/[^a-z]/gi, '').toUpperCase();

const isPocketTransfer = ({ category, trnCode }: HeldTransaction): boolean =>
  cleanseCategory(category) === 'OTHER' && trnCode === TRN_CODE.POCKET_TRANSFER;

const waitsForCode = ({ trnCode, isPendingSMSVerification = false }: HeldTransaction): boolean =>
  isPendingSMSVerification && (isVantuToVantuType(trnCode) || isDebitOctTransactionType(trnCode));

/** Heads the explanation of why money is held. */
export function getTransactionHoldHeader(held: HeldTransaction): string {
  if (cleanseCategory(held.category) === 'GAS') {
    return templateTs1('transactionDetailsGasHoldHeader');
  }
  if (isPocketTransfer(held)) return templateTs1('transactionDetailsTransferHoldHeader');
  if (waitsForCode(held)) {
    return templateTs1('transactionDetailsPendingSMSVerificationHoldHeader');
  }
  return isVantuToVantuType(held.trnCode)
    ? templateTs1('transactionDetailsTransferHoldHeader')
    : templateTs1('transactionDetailsPurchaseHoldHeader');
}

/** Explains why money is held, where there is more to say than the header does. */
export function getTransactionHoldContent(held: HeldTransaction): string | undefined {
  if (cleanseCategory(held.category) === 'GAS') {
    return templateTs1('transactionDetailsGasHoldContent');
  }
  if (isPocketTransfer(held)) return undefined;
  if (waitsForCode(held)) {
    return templateTs1('transactionDetailsPendingSMSVerificationHoldContent');
  }
  return isCryptoTransactionType(held.trnCode)
    ? templateTs1('cryptoTransactionPendingContent')
    : templateTs1('transactionDetailsPurchaseHoldContent');
}
