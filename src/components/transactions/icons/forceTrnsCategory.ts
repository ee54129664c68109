import { isFailedBillPay } from '@/domain/transactions/getTransactionVariant';
import { isBillPayType, isLoanRefundType } from '@/domain/transactions/transactionKinds';
import { TRN_CODE } from '@/domain/transactions/trnCodes';

/** Bills paid for the customer and loans paid back have icons of their own, whatever was bought. */
export function forceTrnsCategory(
  code: string | undefined,
  category: string,
  billPayStatus?: string,
) {
  if (isBillPayType(code)) return isFailedBillPay(billPayStatus) ? 'BillPayError' : 'BillPay';
  if (code === TRN_CODE.BILL_PAY_RETURN) return 'BillPay';
  return isLoanRefundType(code) ? 'LoanRefund' : category;
}
