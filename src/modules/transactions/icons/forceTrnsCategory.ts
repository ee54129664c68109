import { isBillPayType, isLoanRefundType } from '../codes/trnCodePredicates';
import { TRN_CODE } from '../codes/trnCodes';
import { isFailedBillPay } from '../rules/getTransactionVariant';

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
