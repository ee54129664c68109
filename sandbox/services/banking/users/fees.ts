import type { BankingFee, ServiceWithFee } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toCents } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { type Booking, book } from '../ledger/ledger.ts';
import { type Pocket, requireFunds } from '../pockets/pockets.ts';

/** What the customer is charged, which tests may change. */
export const feesOf = perCustomer(
  (): Record<ServiceWithFee, BankingFee> => ({
    MAIL_A_CHECK: { eligible: false },
    BARCODE_CASH_OUT: { eligible: true, outcome: { value: 2.5 } },
  }),
);

function feeCents(customer: Customer, service: ServiceWithFee): number {
  const { eligible, outcome } = feesOf(customer)[service];
  return eligible ? toCents(outcome?.value ?? 0) : 0;
}

/** The amount in cents, when the pocket can spare it and the fee. */
export function requireFundsWithFee(
  customer: Customer,
  pocket: Pocket,
  { amount, service }: { amount: number; service: ServiceWithFee },
): number {
  const cents = requireFunds(pocket, amount);
  const available = pocket.balanceCents - pocket.heldCents;
  if (cents + feeCents(customer, service) > available) throw typeError(422, 'INSUFFICIENT_FUNDS');
  return cents;
}

type FeeRow = Pick<Booking, 'description' | 'trn_code' | 'source_type' | 'originatingId'>;

/** Takes the fee, if there is one. */
export function chargeFee(
  customer: Customer,
  pocket: Pocket,
  { service, ...row }: FeeRow & { service: ServiceWithFee },
) {
  const cents = feeCents(customer, service);
  if (cents > 0) book(customer, pocket, { ...row, category: 'Fees & Charges', cents: -cents });
}

export const feeRoutes: Route[] = [
  get<BankingFee>('/users/:userId/fees/:service', ({ customer, params }) => {
    const fee = feesOf(customer)[params.service as ServiceWithFee];
    if (!fee) throw notFound('NO_SUCH_FEE');
    return fee;
  }),
];
