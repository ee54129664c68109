import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LostReplyError } from './lostReplies';
import { EarlierTryError, OfflineError } from './makeOnce';
import { RepeatedTransferError } from './openVisit';

import {
  isDebitAFTTransferError,
  isDebitAFTTransferInsufficientFundsError,
  isDebitOCTTransferTimeoutError,
  isTransferRiskError,
} from './transferErrors';
import './strings';

/** What the error modal says of a transfer that failed, and always whether money moved. */
export function explainTransferError(error: unknown): ErrorModalPayload {
  if (isTransferRiskError(error)) {
    return explain('transferRiskErrorHeader', 'transferRiskErrorSubHeader');
  }
  if (isDebitOCTTransferTimeoutError(error)) {
    return explain('debitOCTTransferTimeoutErrorHeader', 'debitOCTTransferTimeoutErrorSubHeader');
  }
  if (isDebitAFTTransferInsufficientFundsError(error)) {
    return explain(
      'debitAFTTransferInsufficientFundErrorHeader',
      'debitAFTTransferInsufficientFundErrorSubHeader',
    );
  }
  if (isDebitAFTTransferError(error)) {
    return explain('debitAFTTransferErrorHeader', 'debitAFTTransferErrorSubHeader');
  }
  if (error instanceof RepeatedTransferError) {
    return error.isMade
      ? explain('transferAlreadyMadeErrorHeader', 'transferAlreadyMadeErrorSubHeader')
      : explain('transferUnderWayErrorHeader', 'transferUnderWayErrorSubHeader');
  }
  if (error instanceof EarlierTryError) {
    return explain('transferEarlierTryErrorHeader', 'transferEarlierTryErrorSubHeader');
  }
  if (error instanceof OfflineError) {
    return explain('transferNotMadeErrorHeader', 'transferOfflineErrorSubHeader');
  }
  if (error instanceof LostReplyError) {
    return error.isNotSeen
      ? explain('transferNotSeenErrorHeader', 'transferNotSeenErrorSubHeader')
      : explain('transferUnknownErrorHeader', 'transferUnknownErrorSubHeader');
  }
  return explain('transferNotMadeErrorHeader', 'transferNotMadeErrorSubHeader');
}

const explain = (header: string, subheader: string): ErrorModalPayload => ({
  headerText: templateTs1(header),
  subheaderText: templateTs1(subheader),
  product: 'Cash',
});
