import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import '../strings';

const HEADERS = { saved: 'billPayNotSavedHeader', removed: 'billPayNotRemovedHeader' };
const REFUSALS = { saved: 'billPayNotSavedText', removed: 'billPayNotRemovedText' };

/** What the error modal says of a biller that couldn't be saved or removed. */
export const explainBillerError = (
  error: unknown,
  wanted: keyof typeof HEADERS,
): ErrorModalPayload => ({
  headerText: templateTs1(HEADERS[wanted]),
  subheaderText: templateTs1(isReplyLost(error) ? 'billPayUnreachedText' : REFUSALS[wanted]),
  product: 'Cash',
});
