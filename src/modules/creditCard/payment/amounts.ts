import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { getPaymentAmountFault, OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import type { EarlierPayment } from './earlierPayments';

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

/** Dollars, and what the customer saw when they chose. */
export type AmountChoice = { key: AccountAmount | 'CUSTOM'; value: number } & Pick<
  Owed,
  'left' | 'earlier'
>;

/** Dollars; what the account lacks is absent. */
export type PaymentThresholds = Partial<Record<AccountAmount, number>>;

export const getPaymentThresholds = (account?: CreditCardAccount): PaymentThresholds => ({
  pastDueBalance: account?.past_due?.past_due_amount,
  minimumPaymentDue: account?.statement?.minimum_due,
  statementBalance: account?.statement?.statement_balance,
  currentBalance: account?.total_balance,
});

export type Owed = {
  /** What is left to pay of each once the scheduled payments are made. */
  thresholds: PaymentThresholds;
  /** All that is owed today, in dollars. */
  balance?: number;
  /** The same once the scheduled payments are made; below 0 for whoever has paid ahead. */
  left: number;
  /** Payments that haven't arrived yet, the scheduled ones included. */
  earlier: EarlierPayment[];
};

/**
 * Whether the chosen amount is one of those still offered, or the customer's own and no more than they owe. Where less is
 * left than they saw, or another payment is under way, it may be what they have just paid on another device. What was
 * bought meanwhile can hide the first, and not all cards list their payments.
 */
export const isStillPayable = (
  chosen: AmountChoice,
  { thresholds, balance, left, earlier }: Owed,
) =>
  left >= chosen.left &&
  earlier.every(({ id }) => chosen.earlier.some((seen) => seen.id === id)) &&
  (chosen.key === 'CUSTOM'
    ? getPaymentAmountFault(chosen.value, balance) === undefined
    : getAmountSelectorConfig(thresholds, chosen).some(({ selected }) => selected));

type AmountOption = { key: AccountAmount; value: number; selected: boolean; disabled: boolean };

/**
 * Of two that are the same, the later stands for both: whoever pays a statement in full has paid the
 * minimum too, and what is past due comes before everything.
 */
const STRENGTH: readonly AccountAmount[] = [
  'minimumPaymentDue',
  'statementBalance',
  'currentBalance',
  'pastDueBalance',
];

/**
 * The amounts to choose from. A bill may keep its amounts after some of it is paid, so what is above
 * all that is still owed isn't offered.
 */
export function getAmountSelectorConfig(
  thresholds: PaymentThresholds,
  chosen?: AmountChoice,
): AmountOption[] {
  const most = thresholds.currentBalance ?? Number.POSITIVE_INFINITY;
  const known = ACCOUNT_AMOUNTS.flatMap((key) => {
    const value = thresholds[key];
    return value && value > 0 && value <= most ? { key, value } : [];
  });
  const isStronger = (one: AccountAmount, other: AccountAmount) =>
    STRENGTH.indexOf(one) > STRENGTH.indexOf(other);
  return known
    .filter(
      ({ key, value }) =>
        !known.some((other) => other.value === value && isStronger(other.key, key)),
    )
    .map(({ key, value }) => ({
      key,
      value,
      selected: chosen?.key === key && chosen.value === value,
      disabled: value > OSN_MAX_PAYMENT_AMOUNT,
    }));
}
