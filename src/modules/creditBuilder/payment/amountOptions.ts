import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isClosed } from '@/domain/creditBuilder/creditBuilderStatus';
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
  const {
    due_status = 'NONE',
    due_payment_offset_days: days,
    payments_remaining,
  } = pocket.credit_builder_payment_summary ?? {};
  // It may be due weeks from now.
  const isAhead = due <= 0 || (due_status === 'DUE' && days !== 0);
  const rest = getRest(pocket);
  const next = Math.min(
    // After the last payment none follows, also while the account is still open.
    due > 0 || payments_remaining === 0 ? due : (pocket.auto_pay_limits?.minimum_amount ?? 0),
    rest ?? Number.POSITIVE_INFINITY,
  );
  const option = (value: number, name: keyof typeof NAMES) => ({
    value,
    label: toCurrencyFormat(value),
    secondaryLabel: templateTs1(NAMES[name]),
  });
  return [
    ...(next > 0 ? [option(next, isAhead ? 'NONE' : due_status)] : []),
    ...(rest && rest > next ? [option(rest, 'REST')] : []),
  ];
}

/** Dollars that the account still takes, where the back end tells. */
export const getRest = (pocket: CreditBuilderPocket): number | undefined =>
  isClosed(pocket) ? 0 : pocket.credit_builder_payment_summary?.remaining_amount;

/** Only to be compared with itself: each payment lowers it at once, also one that is on its way. */
export function measureLeft(pocket?: CreditBuilderPocket): number {
  const summary = pocket?.credit_builder_payment_summary;
  return (
    summary?.remaining_amount ??
    sumDollars([
      summary?.minimum_amount_due,
      summary?.monthly_fee_due,
      summary?.admin_fee_due,
      summary?.payments_remaining,
    ])
  );
}

/** Why an amount of the customer's own can't be paid. */
export function getAmountRefusal(pocket: CreditBuilderPocket, amount: number): string | undefined {
  const rest = getRest(pocket);
  return rest !== undefined && amount > rest
    ? templateTs1('creditBuilderPayAbove', { amount: toCurrencyFormat(rest) })
    : undefined;
}
