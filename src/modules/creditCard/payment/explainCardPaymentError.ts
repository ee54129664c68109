import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { EarlierTryError, OfflineError } from '@/domain/transfers/execution/makeOnce';
import { RepeatedTransferError } from '@/domain/transfers/execution/openVisit';
import './strings';

/** Says of a payment that failed whether money moved, and what to do now. */
export function explainCardPaymentError(error: unknown): ErrorModalPayload {
  const [header, subheader] = textKeysFor(error);
  return {
    headerText: templateTs1(header),
    subheaderText: templateTs1(subheader),
    buttonText: templateTs1('ok'),
    product: 'CreditCard',
  };
}

function textKeysFor(error: unknown): [header: string, subheader: string] {
  if (error instanceof RepeatedTransferError && !error.isMade) {
    return ['creditCardPayUnderWayTitle', 'creditCardPayUnderWayText'];
  }
  if (error instanceof RepeatedTransferError || error instanceof EarlierTryError) {
    return ['creditCardPayEarlierTitle', 'creditCardPayEarlierText'];
  }
  if (error instanceof LostReplyError) {
    return ['creditCardPayUnknownTitle', 'creditCardPayUnknownText'];
  }
  return [
    'creditCardPayFailedTitle',
    error instanceof OfflineError ? 'creditCardPayOfflineText' : 'creditCardPayFailedText',
  ];
}
