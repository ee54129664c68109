import type {
  LoanActivityItem,
  LoanDisclosure,
  LoanPocket,
  LoanSpendingPower,
  PosLoanVpanStatus,
} from '@/domain/loans/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { get, type Route } from '../../../framework/route.ts';
import { posLoanOf } from '../../posLoan/posLoanApplications.ts';
import { playsWebsites } from '../../websites/playsWebsites.ts';
import { toRow } from '../ledger/toRow.ts';
import { loanPaymentRoutes } from './loanPayments.ts';
import { toLoanPocket } from './loanPockets.ts';
import { loansOf, requireLoan } from './loans.ts';
import { activityOf, loanEntries } from './loanTransactions.ts';

export const loansMayLack = [
  '[].disputes',
  'loan_purchase_refund_details',
  'payoff_quote_now',
  'pre_settlement_balance',
  'paid_in_full_date',
  'receivable_summary.overdue_payment_amount',
  'loan_progress_percentage',
  'late_fees',
  'duration_text',
  'payments_due_text',
];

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
  get<PosLoanVpanStatus>('/pos-loans/:loanId/vpan/status', ({ state, customer, params }) => {
    const loan = posLoanOf(state, params.loanId);
    loan.requireOwner(customer);
    const barcode = loan.readBarcode();
    return {
      status: barcode.status,
      grovane_card_reference_id: barcode.grovane_barcode_reference_id,
      grovane_card_reference_id_expiration: barcode.expiration,
      credit_limit: barcode.loan_amount,
    };
  }),
  get<LoanActivityItem[]>('/pos-loans/:pocketId/activity-with-schedule', ({ customer, params }) =>
    activityOf(customer, requireLoan(customer, params.pocketId)),
  ),
  playsWebsites(
    get<LoanDisclosure[]>('/loan-disclosures', ({ customer }) =>
      loansOf(customer).map(({ id, name }) => ({
        name: `${name} loan agreement`,
        url: `https://documents.vantu.example/${id}.pdf`,
      })),
    ),
  ),
];
