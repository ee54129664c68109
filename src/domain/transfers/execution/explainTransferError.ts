import type { ProductName } from 'vantu-ui/theme/productNames';
import { readMember } from '@/core/api/apiErrorPredicates';
import { isNotSent } from '@/core/api/lostReply';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { EarlierTryError, RefusedPaymentError, RepeatedTransferError } from './createPaymentDesk';
import { describeDoubt, nameDoubt } from './describeDoubt';
import { LostReplyError } from './lostReplies';
import {
  isDebitAFTTransferError,
  isDebitAFTTransferInsufficientFundsError,
  isDebitOCTTransferTimeoutError,
  isTransferRiskError,
} from './transferErrors';
import './strings';

/** A product's own words. */
export type PaymentWords = {
  /** What customers call it. */
  name?: 'transferName' | 'paymentName' | 'checkName' | 'advanceName' | 'orderName' | 'saleName';
  /** Where customers find it. */
  place?: 'activityPlace' | 'plansPlace' | 'ordersPlace';
  product?: ProductName;
  /** Why the money hasn't moved: the keys of texts by the type of the refusal. */
  refusals?: Record<string, string>;
  /** The same for all that it can't explain. */
  otherRefusal?: string;
  /** Above these, where it isn't money that hasn't moved. */
  refusalHeader?: string;
};

/** What the error modal says of a payment that failed, and always whether money moved. */
export function explainTransferError(error: unknown, words: PaymentWords = {}): ErrorModalPayload {
  const { name = 'transferName', place = 'activityPlace', product = 'Cash' } = words;
  if (error instanceof RefusedPaymentError) return { product, ...error.explanation };
  const [header, subheader] = textKeysFor(error, words);
  const variables = {
    name: templateTs1(name),
    place: templateTs1(place),
    payment: error instanceof EarlierTryError ? nameDoubt(error.earlier) : undefined,
  };
  const earlier = error instanceof RepeatedTransferError ? error.earlier : undefined;
  const text = templateTs1(subheader, variables);
  return {
    headerText: templateTs1(header, variables),
    subheaderText: earlier ? `${describeDoubt(earlier)} ${text}` : text,
    product,
  };
}

function textKeysFor(
  error: unknown,
  {
    refusals = {},
    otherRefusal = 'transferNotMadeErrorSubHeader',
    refusalHeader = 'transferNotMadeErrorHeader',
  }: PaymentWords,
): [header: string, subheader: string] {
  const ownRefusal = refusals[String(readMember(error, 'data', 'type'))];
  if (ownRefusal) return [refusalHeader, ownRefusal];
  if (isTransferRiskError(error)) return ['transferRiskErrorHeader', 'transferRiskErrorSubHeader'];
  if (isDebitOCTTransferTimeoutError(error)) {
    return ['debitOCTTransferTimeoutErrorHeader', 'debitOCTTransferTimeoutErrorSubHeader'];
  }
  if (isDebitAFTTransferInsufficientFundsError(error)) {
    return [
      'debitAFTTransferInsufficientFundErrorHeader',
      'debitAFTTransferInsufficientFundErrorSubHeader',
    ];
  }
  if (isDebitAFTTransferError(error)) {
    return ['debitAFTTransferErrorHeader', 'debitAFTTransferErrorSubHeader'];
  }
  if (error instanceof RepeatedTransferError) {
    if (!error.isMade) return ['transferUnderWayErrorHeader', 'transferUnderWayErrorSubHeader'];
    const isWaiting = error.earlier?.ending === 'waiting';
    return [
      isWaiting ? 'transferEarlierTryErrorHeader' : 'transferAlreadyMadeErrorHeader',
      'transferAlreadyMadeErrorSubHeader',
    ];
  }
  if (error instanceof EarlierTryError) {
    return ['transferEarlierTryErrorHeader', 'transferEarlierTryErrorSubHeader'];
  }
  if (error instanceof LostReplyError) {
    return error.isNotSeen
      ? ['transferNotSeenErrorHeader', 'transferNotSeenErrorSubHeader']
      : ['transferUnknownErrorHeader', 'transferUnknownErrorSubHeader'];
  }
  return [refusalHeader, isNotSent(error) ? 'transferOfflineErrorSubHeader' : otherRefusal];
}
