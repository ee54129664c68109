import { addMonths } from 'date-fns';
import type { PosLoanOffer, PosLoanPaymentKind, PosLoanTerms } from '@/domain/posLoan/endpoints';
import { dayOf } from '../../framework/bankTime.ts';
import { toCents, toDollars } from '../../framework/money.ts';

const PLANS = [
  { id: 'three', apr: 0, months: 3, downPayment: 0.25 },
  { id: 'six', apr: 12.99, months: 6 },
  { id: 'twelve', apr: 17.99, months: 12 },
];

/** What the lender offers for an amount. The last payment takes what rounding left over. */
export function offersFor(
  amount: number,
  now: number,
  allowed_payment_methods: PosLoanPaymentKind[],
): PosLoanOffer[] {
  return PLANS.map(({ id, apr, months, downPayment = 0 }, index) => {
    const downCents = Math.round(toCents(amount) * downPayment);
    const principalCents = toCents(amount) - downCents;
    const rate = apr / 100 / 12;
    const payment = rate
      ? Math.ceil((principalCents * rate) / (1 - (1 + rate) ** -months))
      : Math.ceil(principalCents / months);
    const totalCents = rate ? payment * months : principalCents;
    const schedule = Array.from({ length: months }, (_, paid) => ({
      due_date: dayOf(addMonths(now, paid + 1)),
      amount_due: toDollars(paid < months - 1 ? payment : totalCents - payment * (months - 1)),
    }));
    return {
      offer_id: `offer-${id}`,
      apr,
      total_amount: toDollars(totalCents + downCents),
      ...(downCents > 0 && { down_payment_amount: toDollars(downCents) }),
      total_interest_amount: toDollars(totalCents - principalCents),
      loan_principal_amount: toDollars(principalCents),
      schedule,
      periodic_payment_amount: toDollars(payment),
      number_of_payments: months,
      cadence: 'MONTHS',
      rank_order: index + 1,
      allowed_payment_methods,
    };
  });
}

const format = (amount: number) =>
  amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

const formatDay = (day?: string) =>
  day ? new Date(day).toLocaleDateString('en-US', { dateStyle: 'long', timeZone: 'UTC' }) : '';

const DOCUMENTS = [
  'privacy_policy',
  'user_terms',
  'account_disclosure',
  'billing_disclosure',
  'payment_authorization_terms',
  'credit_agreement',
  'credit_score_disclosure',
];

/** The papers of an application, with the figures of the offer that was chosen. */
export const termsOf = (borrower: string, offer?: PosLoanOffer): PosLoanTerms => ({
  links: Object.fromEntries(
    DOCUMENTS.map((name) => [name, `https://www.vostrel.example/${name.replaceAll('_', '-')}`]),
  ),
  inline_agreement_data: offer && [
    { variable_name: '{{BORROWER}}', value: borrower },
    { variable_name: '{{APR}}', value: `${offer.apr.toFixed(2)}%` },
    { variable_name: '{{FINANCE_CHARGE}}', value: format(offer.total_interest_amount) },
    { variable_name: '{{AMOUNT_FINANCED}}', value: format(offer.loan_principal_amount) },
    { variable_name: '{{DOWN_PAYMENT}}', value: format(offer.down_payment_amount ?? 0) },
    {
      variable_name: '{{TOTAL_OF_PAYMENTS}}',
      value: format(offer.total_amount - (offer.down_payment_amount ?? 0)),
    },
    { variable_name: '{{NUMBER_OF_PAYMENTS}}', value: String(offer.number_of_payments) },
    { variable_name: '{{PAYMENT_AMOUNT}}', value: format(offer.periodic_payment_amount) },
    { variable_name: '{{FIRST_DUE_DATE}}', value: formatDay(offer.schedule?.[0]?.due_date) },
  ],
});
