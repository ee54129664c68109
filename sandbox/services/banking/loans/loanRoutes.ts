import type {
  LoanActivityItem,
  LoanDisclosure,
  LoanPocket,
  LoanSpendingPower,
  PosLoanVpanStatus,
} from '@/domain/loans/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { Settling } from '../../../framework/Settling.ts';
import { toRow } from '../ledger/toRow.ts';
import { loanPaymentRoutes } from './loanPayments.ts';
import { toLoanPocket } from './loanPockets.ts';
import { loansOf, requireLoan } from './loans.ts';
import { activityOf, loanEntries } from './loanTransactions.ts';

const HOUR_IN_MS = 3_600_000;
const CARD_NUMBER_LIFE_MS = 48 * HOUR_IN_MS;

/** The store's number takes a moment to be made. */
const cardNumbersOf = perCustomer(() => new Map<string, Settling<PosLoanVpanStatus>>());

function cardNumberOf(customer: Customer, loanId: string): Settling<PosLoanVpanStatus> {
  const known = cardNumbersOf(customer).get(loanId);
  if (known) return known;
  const { clock } = customer;
  const number = new Settling<PosLoanVpanStatus>(clock, { status: 'PENDING' });
  const ready: PosLoanVpanStatus = {
    status: 'READY',
    grovane_card_reference_id: '6011042288715530',
    grovane_card_reference_id_expiration: new Date(clock.now() + CARD_NUMBER_LIFE_MS).toISOString(),
    credit_limit: 500,
  };
  number.change(() => ready, { afterReads: 2 });
  number.change((value) => ({ ...value, status: 'EXPIRED' }), { afterMs: CARD_NUMBER_LIFE_MS });
  cardNumbersOf(customer).set(loanId, number);
  return number;
}

export const loanRoutes: Route[] = [
  ...loanPaymentRoutes,
  get<LoanPocket[]>('/loan-pockets', ({ customer, query }) =>
    loansOf(customer)
      .filter(({ isCanceled }) => query.unfiltered === 'true' || !isCanceled)
      .map((loan) => toLoanPocket(customer, loan)),
  ),
  get<TransactionListTransaction[]>('/loan-pockets/:pocketId/transactions', (call) =>
    loanEntries(requireLoan(call.customer, call.params.pocketId))
      .slice(0, Number(call.query.limit ?? 25))
      .map(toRow),
  ),
  get<LoanSpendingPower>('/pos-loans/spending-power', () => ({ spending_power: 1200 })),
  get<PosLoanVpanStatus>('/pos-loans/:loanId/vpan/status', ({ customer, params }) =>
    cardNumberOf(customer, params.loanId ?? '').read(),
  ),
  get<LoanActivityItem[]>('/pos-loans/:pocketId/activity-with-schedule', ({ customer, params }) =>
    activityOf(customer, requireLoan(customer, params.pocketId)),
  ),
  get<LoanDisclosure[]>('/loan-disclosures', ({ customer }) =>
    loansOf(customer).map(({ id, name }) => ({
      name: `${name} loan agreement`,
      url: `https://documents.vantu.example/${id}.pdf`,
    })),
  ),
];
