import { isErrorOfType, readMember } from '@/core/api/apiErrorPredicates';

/** Each recognises one refusal of the back end in the error of a transfer. */

export const isTransferRiskError = (error: unknown) =>
  isErrorOfType(error, 422, 'TRANSFER_DECLINED');

// Money pushed to a debit card
export const isDebitOCTTransferTimeoutError = (error: unknown) =>
  isErrorOfType(error, 408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR');

type SmsStepUp = { type: string; verification_type: string; debit_oct_out_id: string };

/** The customer must type a code from a text message first. */
export const isDebitOCTSmsStepUpError = (error: unknown): error is { data: SmsStepUp } =>
  isErrorOfType(error, 403, 'STEP_UP_REQUIRED') &&
  readMember(error, 'data', 'verification_type') === 'CUSTOMER_VERIFICATION_SMS' &&
  !!readMember(error, 'data', 'debit_oct_out_id');

/** What the back end says of the code, for a failure known to ask for one. */
export function getDebitOCTSmsStepUpError(error: unknown): SmsStepUp | undefined {
  const data = readMember(error, 'data');
  const isComplete = ['type', 'verification_type', 'debit_oct_out_id'].every(
    (name) => readMember(data, name) !== undefined,
  );
  return isComplete ? (data as SmsStepUp) : undefined;
}

// Money pulled from a debit card
export const isDebitAFTTransferInsufficientFundsError = (error: unknown) =>
  isErrorOfType(error, 402, 'INSUFFICIENT_FUNDS');
export const isDebitAFTTransferIssuerDeclineError = (error: unknown) =>
  isErrorOfType(error, 402, 'DEBIT_FUNDING_ISSUER_DECLINE');
/** The card network declined. */
export const isDebitAFTTransferError = (error: unknown) =>
  isErrorOfType(error, 402, 'CHECKOUT_NETWORK_DECLINE');

type PartialAuthorization = { amount: number; debit_card_funding_id: string };

/** The card's bank allows a part only, which waits to be taken or given back. */
export const isDebitAFTPartialAuthError = (
  error: unknown,
): error is { data: PartialAuthorization } => isErrorOfType(error, 402, 'PARTIAL_AUTH_DECLINE');

/** Empty where the back end doesn't name the bank. */
export function getDebitAFTTransferIssuerDeclineName(error: unknown): string {
  const issuer = readMember(error, 'data', 'issuer');
  return typeof issuer === 'string' ? issuer : '';
}
