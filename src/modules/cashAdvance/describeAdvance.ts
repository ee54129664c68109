import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type CashAdvanceTransaction,
  CashAdvanceTransactionType,
} from '@/domain/cashAdvance/endpoints';
import './strings';

const { Payment, Fee } = CashAdvanceTransactionType;

/** What a transaction is called, and whether more is owed by it: its kind tells where nothing else does. */
export function describeAdvance(transaction: CashAdvanceTransaction) {
  const { client_display, source_type, is_debit = source_type !== Payment } = transaction;
  const title = client_display?.title ?? nameOf(source_type);
  return { title, description: client_display?.description, isDebit: is_debit };
}

function nameOf(kind: string): string {
  switch (kind) {
    case Payment:
      return templateTs1('cashAdvanceRepaymentName');
    case Fee:
      return templateTs1('cashAdvanceFeeName');
    default:
      return templateTs1('cashAdvanceName');
  }
}
