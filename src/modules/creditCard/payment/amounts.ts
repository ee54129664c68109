import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';

/** What the account itself says can be paid, in the order in which it matters. */
export const ACCOUNT_AMOUNTS = [
  'pastDueBalance',
  'minimumPaymentDue',
  'statementBalance',
  'currentBalance',
] as const;
type AccountAmount = (typeof ACCOUNT_AMOUNTS)[number];

/** The keys of their names. */
export const AMOUNT_NAMES = {
  pastDueBalance: 'creditCardPayPastDueBalance',
  minimumPaymentDue: 'creditCardPayMinimumPaymentDue',
  statementBalance: 'creditCardPayStatementBalance',
  currentBalance: 'creditCardPayCurrentBalance',
} as const;

/** Dollars. */
export type AmountChoice = { key: AccountAmount | 'CUSTOM'; value: number };

/** Dollars; what the account lacks is absent. */
export type PaymentThresholds = Partial<Record<AccountAmount, number>>;

export const getPaymentThresholds = (account?: CreditCardAccount): PaymentThresholds => ({
  pastDueBalance: account?.past_due?.past_due_amount,
  minimumPaymentDue: account?.statement?.minimum_due,
  statementBalance: account?.statement?.statement_balance,
  currentBalance: account?.total_balance,
});

type AmountOption = { key: AccountAmount; value: number; selected: boolean; disabled: boolean };

/**
 * The amounts to choose from. Where two are the same, the one that says more about the debt stands for
 * both: whoever pays a statement in full has paid the minimum, too.
 */
export function getAmountSelectorConfig(
  thresholds: PaymentThresholds,
  chosen?: AmountChoice,
): AmountOption[] {
  const known = ACCOUNT_AMOUNTS.flatMap((key) => {
    const value = thresholds[key];
    return value && value > 0 ? { key, value } : [];
  });
  return known
    .filter(({ value }, index) => !known.slice(index + 1).some((later) => later.value === value))
    .map(({ key, value }) => ({
      key,
      value,
      selected: chosen?.key === key && chosen.value === value,
      disabled: value > OSN_MAX_PAYMENT_AMOUNT,
    }));
}
