import type { Biller, BillerDetails } from '@/domain/billPay/endpoints';

/** A bill as it is reviewed; amounts are dollars. */
export type Bill = {
  billerId: string;
  amount: number;
  pocketId: string;
  /** Local time with its offset; none to pay now. */
  paymentDate?: string;
};

export type BillPayRoutes = {
  /** Introduces paying bills to whoever hasn't yet. */
  BillPayLanding: undefined;
  BillPay: undefined;
  BillPayAddBiller: undefined;
  BillPayEditBiller: { biller: Biller };
  /** For a biller whose phone number the customer doesn't have; one that is known has an id. */
  BillPayBillerAddress: { biller: Omit<BillerDetails, 'phone_number'> & { biller_id?: string } };
  BillPayAmount: { billerId: string };
  BillPayReview: Bill;
};
