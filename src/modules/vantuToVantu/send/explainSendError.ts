import { readMember } from '@/core/api/errors/readMember';
import type { ErrorModalPayload } from '@/core/app/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import './strings';

const NOT_MOVED = 'transferNotMadeErrorHeader';

/** Header and text, by the type of the refusal. */
const REFUSALS = new Map<unknown, [string, string]>([
  ['LIMIT_EXCEEDED', [NOT_MOVED, 'sendLimitRefusedText']],
  ['INSUFFICIENT_FUNDS', [NOT_MOVED, 'transferRuleExceedsFundsErrorText']],
  ['RECIPIENT_NOT_FOUND', [NOT_MOVED, 'sendRecipientRefusedText']],
  ['INVALID_PHONE_NUMBER', [NOT_MOVED, 'sendRecipientRefusedText']],
  ['RECIPIENT_IS_SENDER', [NOT_MOVED, 'sendToSelfText']],
]);

/** What the error modal says of a payment that wasn't taken, and always whether money moved. */
export function explainSendError(error: unknown): ErrorModalPayload {
  const refusal = REFUSALS.get(readMember(error, 'data', 'type'));
  if (!refusal) return explainTransferError(error);
  const [header, text] = refusal;
  return { headerText: templateTs1(header), subheaderText: templateTs1(text), product: 'Cash' };
}
