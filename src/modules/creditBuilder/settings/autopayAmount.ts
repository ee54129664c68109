import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';

/** What autopay takes each month, or would if it were turned on; absent where the customer must say it. */
export function getAutopayAmount(
  { auto_pay, auto_pay_limits, credit_builder_payment_summary: summary }: CreditBuilderPocket,
  chosenAmount?: number,
): number | undefined {
  const known = auto_pay?.amount ?? chosenAmount;
  // Of an agreement that the bank has, nobody guesses how much it takes.
  if (known !== undefined || auto_pay) return known;
  // What is late may be several months together.
  const due = summary?.due_status === 'OVERDUE' ? undefined : summary?.minimum_amount_due;
  return auto_pay_limits?.minimum_amount ?? (due || undefined);
}
