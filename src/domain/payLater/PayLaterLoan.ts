import type { LoanPayableState } from '@/domain/transfers/accounts/posLoanEnums';

/** A purchase that the lending partner has paid for. Amounts are dollars. */
export type PayLaterLoan = {
  loan_id: string;
  account_id: string;
  /** What the partner calls it, and links name it by. */
  partner_loan_id?: string;
  loan_name: string;
  state: LoanPayableState;
  /** A missed payment has been added to the next one. */
  is_rolled_over: boolean;
  purchase_total: number;
  remaining_balance: number;
  /** From 0 to 100. */
  progress_percentage: number;
};
