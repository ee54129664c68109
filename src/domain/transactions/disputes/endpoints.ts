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
