import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import './strings';

const NAMES = {
  OVERDUE: 'creditBuilderPayOverdue',
  DUE: 'creditBuilderPayDue',
  NONE: 'creditBuilderPayNext',
  REST: 'creditBuilderPayRest',
} as const;

export type AmountOption = { value: number; label: string; secondaryLabel: string };

/** What one press pays: the dollars due, or the next payment ahead of its time, and all that is left. */
export function getAmountOptions(pocket: CreditBuilderPocket, due: number): AmountOption[] {
  const { due_status = 'NONE', remaining_amount = 0 } = pocket.credit_builder_payment_summary ?? {};
  const next = Math.min(
    due > 0 ? due : (pocket.auto_pay_limits?.minimum_amount ?? 0),
    remaining_amount,
  );
  const option = (value: number, name: keyof typeof NAMES) => ({
    value,
    label: toCurrencyFormat(value),
    secondaryLabel: templateTs1(NAMES[name]),
  });
  return [
    ...(next > 0 ? [option(next, due > 0 ? due_status : 'NONE')] : []),
    ...(remaining_amount > next ? [option(remaining_amount, 'REST')] : []),
  ];
}

/** Dollars. Each payment lowers it at once, also one that is on its way. */
export const getAmountLeft = (pocket?: CreditBuilderPocket): number =>
  pocket?.credit_builder_payment_summary?.remaining_amount ?? 0;

/** Why an amount of the customer's own can't be paid. */
export function getAmountRefusal(pocket: CreditBuilderPocket, amount: number): string | undefined {
  const left = getAmountLeft(pocket);
  return amount > left
    ? templateTs1('creditBuilderPayAbove', { amount: toCurrencyFormat(left) })
    : undefined;
}
