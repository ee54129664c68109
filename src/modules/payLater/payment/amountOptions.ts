import { dollarsToPennies, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule, SettlementOption } from '@/domain/payLater/endpoints';
import './strings';

const NAMES: Record<SettlementOption['type'], string> = {
  DUE_NOW: 'paymentSheetDueNow',
  NEXT_PAYMENT: 'paymentSheetNextPayment',
  FULL_BALANCE: 'paymentSheetFullBalance',
};

/** Of two that are the same, the later stands for both: the last payment pays all that is owed. */
export const withoutRepeats = (options: SettlementOption[]): SettlementOption[] =>
  options.filter(({ amount }, index) =>
    options.slice(index + 1).every((later) => later.amount !== amount),
  );

/** What is left to pay of a loan. What is on its way may have yet to count. */
export const getCentsLeft = ({ remaining_balance, schedule = [] }: PayLaterLoanWithSchedule) =>
  schedule
    .filter(({ status }) => status === 'SETTLEMENT_INITIATED')
    .reduce(
      (left, { amount = 0 }) => left - dollarsToPennies(amount),
      dollarsToPennies(remaining_balance),
    );

/** What the lender has offered to be paid, while so much was left. */
export type Offer = Pick<SettlementOption, 'settlement_option_id' | 'type'> & { centsLeft: number };

/**
 * The chosen one, or the first for whoever has yet to choose. A lender may offer the same under another id each time it
 * is asked. Once something was paid on another device, no other takes its place: the next payment is often as much.
 */
export function findChosen(
  options: SettlementOption[],
  centsLeft: number,
  chosen?: Offer,
): SettlementOption | undefined {
  if (!chosen) return options[0];
  if (centsLeft < chosen.centsLeft) return undefined;
  return (
    options.find((option) => option.settlement_option_id === chosen.settlement_option_id) ??
    options.find(({ type }) => type === chosen.type)
  );
}

/** The lender's amounts as buttons. */
export const getAmountSelectorConfig = (options: SettlementOption[], selected?: SettlementOption) =>
  options.map((option) => ({
    option,
    value: option.amount,
    label: toCurrencyFormat(option.amount),
    secondaryLabel: templateTs1(NAMES[option.type]),
    selected: option === selected,
    disabled: option.amount <= 0,
  }));
