export type RdcStatusType =
  | 'SUBMITTED'
  | 'REVIEW_STARTED'
  | 'APPROVED'
  | 'DECLINED'
  | 'TRANSACTION_COMPLETED'
  | 'CHECK_RETURNED';

/** A check deposited by photo; amounts are dollars. */
export type RdcCheckStatus = {
  receipt_number: string;
  pocket_id: string;
  status: RdcStatusType;
  /** As the customer entered it. */
  original_amount: number;
  approved_amount?: number;
  /** The oldest first. */
  status_history?: { status: RdcStatusType; transaction_date: string }[];
  /** Part of the money is there before the rest. */
  partial_funds_availability?: { is_hold_expired: boolean; hold_amount: number };
  /** Of approved money that can't be spent yet. */
  hold?: { end_date?: string; availability_datetime?: string };
  /** Only when one deposit is asked for. */
  front_base64_image?: string;
  back_base64_image?: string;
};
