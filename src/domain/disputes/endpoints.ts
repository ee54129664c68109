import type { TransactionListTransaction } from '@/domain/transactions/endpoints';

export const CUSTOMER_SERVICE = 'customerservice';

export type DisputeFieldType =
  'radio-button' | 'multi-select' | 'transaction-select' | 'pocket-select';

export type DisputeIntakeQuestion = {
  id: string;
  question: string;
  field_type: DisputeFieldType;
  /** Where pockets or transactions are picked, the first one is the template of every pick, if there is one. */
  answers?: DisputeIntakeAnswer[];
};

export type DisputeIntakeAnswer = {
  id: string;
  answer: string;
  /** What is asked next after this answer. */
  questions?: DisputeIntakeQuestion[];
};

export type DisputeIntakeQuestionnaire = { questions: DisputeIntakeQuestion[] };

export type DisputeQuestionnaireReply = {
  questionnaire: DisputeIntakeQuestionnaire;
  claim_id: string;
};

export type DisputedTransaction = {
  transaction_id: string;
  marqeta_token: string;
  /** Dollars. */
  dispute_amount: number;
  trn_creation_date: string;
};

/** The option that was picked, and the transaction that was picked under it. */
export type SubmittedAnswer = Partial<{ id: string; answer: string } & DisputedTransaction>;

/** Every question that was put to the customer, in that order. */
export type DisputeIntakeForm = {
  responses: { question_id: string; answers: SubmittedAnswer[] }[];
};

export type SubmitDisputeIntakeBody = {
  user_id: string;
  pocket_id?: string;
  claim_id: string;
  form: DisputeIntakeForm;
};

export type DisputeIntakeStatus = 'SUBMITTED' | 'DOCUMENTS_NEEDED' | 'NOT_OPENED';

/** A message to show, or a page on which the customer goes on. */
export type DisputeIntakeSubmitResult = {
  status: DisputeIntakeStatus;
  title?: string;
  message?: string;
  url?: string;
};

export type DisputeStatus = 'SUBMITTED' | 'DOCUMENTS_NEEDED' | 'UNDER_REVIEW' | 'WON' | 'LOST';

/** The part of a claim that is about one transaction. */
export type Dispute = {
  claim_id: string;
  trn_id: string;
  status: DisputeStatus;
  /** Dollars, as is the credit. */
  amount: number;
  /** What the customer may use while the dispute is open. */
  provisional_credit_amount?: number;
};

export type DisputeStatusArgs = { userId: string; pocketId: string; transactionId?: string };
export type DisputeStatusReply = { disputes: Dispute[] };

export type DisputeEventType =
  | 'SUBMITTED'
  | 'REVIEW_STARTED'
  | 'PROVISIONAL_CREDIT_ISSUED'
  | 'PROVISIONAL_CREDIT_REVERSED'
  | 'WON'
  | 'LOST';

export type DisputeTimelineArgs = { userId: string; transactionId: string };
export type DisputeTimelineReply = {
  /** The earliest first; dates are ISO 8601 with time. */
  events: { type: DisputeEventType; date: string }[];
  /** Absent once it is decided. */
  decision_expected_by?: string;
};

export type DisputableTransaction = TransactionListTransaction & {
  /** What the card processor knows the transaction by. */
  marqetaToken: string;
};

export type DisputableTransactionsReply = {
  /** The latest first. */
  transactions: DisputableTransaction[];
  /** The number of the page that follows. */
  next?: number;
};
