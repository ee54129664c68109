import type { ProductName } from 'vantu-ui/theme/productNames';
import { readMember } from '@/core/api/apiErrorPredicates';
import { isNotSent } from '@/core/api/lostReply';
import { toDateFormat } from '@/core/dates/formatDate';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getTrueTime } from '@/core/time/backEndTime';
import { EarlierTryError, RefusedPaymentError, RepeatedTransferError } from './createPaymentDesk';
import { describeDoubt, nameDoubt } from './describeDoubt';
import type { Doubt } from './doubts';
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
  const isOfEarlier = error instanceof RepeatedTransferError || error instanceof LostReplyError;
  const earlier = isOfEarlier ? error.earlier : undefined;
  const variables = {
    name: templateTs1(name),
    place: templateTs1(place),
    payment: error instanceof EarlierTryError ? nameDoubt(error.earlier) : undefined,
    time: earlier && nameEnd(earlier),
  };
  const text = templateTs1(subheader, variables);
  return {
    headerText: templateTs1(header, variables),
    subheaderText: earlier ? `${describeDoubt(earlier)} ${text}` : text,
    product,
  };
}

/** The first full minute on the phone's clock at which a payment in doubt can't arrive any more. */
function nameEnd({ lastArrival = 0 }: Doubt): string {
  const left = Math.max(0, lastArrival - getTrueTime());
  return toDateFormat(Date.now() + left + 60_000, 'l_time');
}

function textKeysFor(
  error: unknown,
  {
    refusals = {},
    otherRefusal = 'transferNotMadeErrorSubHeader',
    refusalHeader = 'transferNotMadeErrorHeader',
  }: PaymentWords,
): [header: string, subheader: string] {
  const type = String(readMember(error, 'data', 'type'));
  const ownRefusal = refusals[type];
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
    if (error.earlier) return ['transferWaitsErrorHeader', 'transferWaitsErrorSubHeader'];
    return error.isNotSeen
      ? ['transferNotSeenErrorHeader', 'transferNotSeenErrorSubHeader']
      : ['transferUnknownErrorHeader', 'transferUnknownErrorSubHeader'];
  }
  if (isNotSent(error)) return [refusalHeader, 'transferOfflineErrorSubHeader'];
  return [refusalHeader, CHANGED.find(([types]) => types.test(type))?.[1] ?? otherRefusal];
}

/** What can have changed since the customer looked, at a till or on another device. */
const CHANGED: [types: RegExp, text: string][] = [
  [/^INSUFFICIENT_FUNDS$/, 'transferNoFundsText'],
  [/^LIMIT_EXCEEDED$/, 'transferLimitText'],
  [/^(OVERPAID|AMOUNT_ABOVE_OWED)$/, 'transferOwedChangedText'],
  [/^SETTLEMENT_OPTION_GONE$/, 'transferOfferGoneText'],
  [
    /_NOT_FOUND$|^(LINKED_ACCOUNT_NOT_ACTIVE|CARD_UNAVAILABLE|CREDIT_BUILDER_CLOSED)$/,
    'transferAccountGoneText',
  ],
];
