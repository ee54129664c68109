import type {
  PosLoanApplication,
  PosLoanDeclineReason,
  PosLoanPaymentKind,
  PosLoanState,
} from '@/domain/posLoan/endpoints';

/** What the id of a loan says, as its words between dashes: "loan-email-frozen" asks for a code, and is declined. */
const STEPS: Partial<Record<string, PosLoanState>> = {
  email: 'EMAIL_OTP_STEPUP',
  sms: 'SMS_OTP_STEPUP',
  correct: 'DATA_CORRECTION_STEPUP',
  identity: 'IDV_STEPUP',
  match: 'FACTA_MATCH_STEPUP',
  mismatch: 'FACTA_MISMATCH_STEPUP',
  income: 'INCOME_VERIFICATION',
  failed: 'FAILED',
  expired: 'EXPIRED',
  withdrawn: 'WITHDRAWN',
};

const DECLINES: Partial<Record<string, PosLoanDeclineReason>> = {
  declined: 'UNFUNDABLE',
  late: 'DELINQUENT',
  frozen: 'SECURITY_FREEZE',
  score: 'CREDIT_SCORE',
  stranger: 'PROFILE_MISMATCH',
};

const CHANNELS: Partial<Record<string, string>> = {
  instore: 'GROVANE_INSTORE',
  prequal: 'GROVANE_PREQUAL',
};

const wordsOf = (id: string) => id.toLowerCase().split(/[^a-z\d]+/);
const firstOf = <Value>(id: string, values: Partial<Record<string, Value>>) =>
  wordsOf(id)
    .map((word) => values[word])
    .find((value) => value !== undefined);

/** What the lender asks for between the application and the decision. */
export const stepsIn = (id: string): PosLoanState[] =>
  wordsOf(id).flatMap((word) => STEPS[word] ?? []);

export const declineIn = (id: string) => firstOf(id, DECLINES);
export const channelIn = (id: string) => firstOf(id, CHANNELS) ?? 'GROVANE_ECOMM';

/** "refused": the bank takes no down payment from the card until another is chosen. */
export const isRefused = (id: string) => wordsOf(id).includes('refused');

/** "accepted": its shopper comes back to it, at a till with the barcode at hand. */
export const isAccepted = (id: string) => wordsOf(id).includes('accepted');

/** "slow": the lender takes its time over the application. */
export const isSlow = (id: string) => wordsOf(id).includes('slow');

/** "thorough": the lender takes its time once more when the loan is taken in the app. */
export const isThorough = (id: string) => wordsOf(id).includes('thorough');

/** "saved": its shopper has paid loans before, and what paid them is still there. */
export const hasSavedMethods = (id: string) => wordsOf(id).includes('saved');

export const paymentKindsIn = (id: string): PosLoanPaymentKind[] => {
  if (wordsOf(id).includes('bank')) return ['BANK_ACCOUNT'];
  return wordsOf(id).includes('card') ? ['DEBIT'] : ['BANK_ACCOUNT', 'DEBIT'];
};

/** "unknown" is no loan at all. */
export const isLoan = (id: string) => id !== '' && !wordsOf(id).includes('unknown');

/** "loan-450" is one of $450, and ten digits are the phone number that the partner knows. */
export const amountIn = (id: string): NonNullable<PosLoanApplication['loan_amount']> =>
  Number(wordsOf(id).find((word) => /^\d{2,5}$/.test(word)) ?? 450);
export const phoneIn = (id: string) => wordsOf(id).find((word) => /^\d{10}$/.test(word));
