import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from './lostReplies';
import { EarlierTryError, OfflineError } from './makeOnce';
import { RepeatedTransferError } from './openVisit';

type Payer = {
  /** What the keys of the product's own texts begin with. */
  texts: string;
  product: ErrorModalPayload['product'];
};

/** Says of a payment that failed whether money moved, and what to do now. */
export function explainPaymentError(error: unknown, { texts, product }: Payer): ErrorModalPayload {
  const [header, subheader] = textKeysFor(error);
  return {
    headerText: templateTs1(`${texts}${header}`),
    subheaderText: templateTs1(`${texts}${subheader}`),
    buttonText: templateTs1('ok'),
    product,
  };
}

function textKeysFor(error: unknown): [header: string, subheader: string] {
  if (error instanceof RepeatedTransferError && !error.isMade) {
    return ['UnderWayTitle', 'UnderWayText'];
  }
  if (error instanceof RepeatedTransferError || error instanceof EarlierTryError) {
    return ['EarlierTitle', 'EarlierText'];
  }
  if (error instanceof LostReplyError) return ['UnknownTitle', 'UnknownText'];
  return ['FailedTitle', error instanceof OfflineError ? 'OfflineText' : 'FailedText'];
}
