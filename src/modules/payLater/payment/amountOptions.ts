import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SettlementOption } from '@/domain/payLater/endpoints';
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

/**
 * The chosen one, or the first for whoever has yet to choose. One that was paid on another device is gone, and no other
 * takes its place: the next payment is often as much.
 */
export const findChosen = (
  options: SettlementOption[],
  id?: string,
): SettlementOption | undefined =>
  id === undefined
    ? options[0]
    : options.find(({ settlement_option_id }) => settlement_option_id === id);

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
