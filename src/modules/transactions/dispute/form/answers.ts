import type {
  DisputableTransaction,
  DisputedTransaction,
  DisputeIntakeAnswer,
  DisputeIntakeQuestion,
} from '@/domain/disputes/endpoints';

export type DisputePocketAnswer = Partial<DisputeIntakeAnswer> & { pocketId: string };
export type DisputeTransactionAnswer = Partial<DisputeIntakeAnswer> & DisputedTransaction;

/** What one press on a row picks. */
export type DisputeAnswer = DisputeIntakeAnswer | DisputePocketAnswer | DisputeTransactionAnswer;

/** All that was picked for one question. */
export type AnswerValue = DisputeAnswer | DisputeAnswer[];

/** By the id of the question. */
export type SelectedAnswers = Record<string, AnswerValue | undefined>;

export const toTransactionAnswer = (
  { answers: [template] = [] }: DisputeIntakeQuestion,
  row: DisputableTransaction,
): DisputeTransactionAnswer => ({
  ...template,
  transaction_id: row.trn_id,
  marqeta_token: row.marqetaToken,
  dispute_amount: row.amount,
  trn_creation_date: row.date,
});

export const isTransactionSelectOption = (
  answer: AnswerValue,
): answer is DisputeTransactionAnswer => 'transaction_id' in answer;

export const isPocketSelectAnswer = (answer: AnswerValue): answer is DisputePocketAnswer =>
  'pocketId' in answer;

export const isMultiSelectOption = (answer: DisputeAnswer): answer is DisputeIntakeAnswer =>
  !isTransactionSelectOption(answer) && !isPocketSelectAnswer(answer);

export const toPicks = (value: AnswerValue | undefined): DisputeAnswer[] => [value ?? []].flat();
