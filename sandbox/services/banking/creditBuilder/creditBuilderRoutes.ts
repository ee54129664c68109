import type {
  CreditBuilderActivityCard,
  CreditBuilderAutopay,
  CreditBuilderPocket,
} from '@/domain/creditBuilder/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { toCents } from '../../../framework/money.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { requirePaymentSource } from '../loans/loanAutopay.ts';
import { openGoal } from '../pockets/pocketCommands.ts';
import { requireFunds, requirePocket } from '../pockets/pockets.ts';
import { refuseForRisk } from '../transfers/outcomes.ts';
import { moveBetweenPockets } from '../transfers/pocketTransfers.ts';
import { payFromPocket, planPayout } from './creditBuilderPayments.ts';
import {
  creditBuilderRowsOf,
  SET_ASIDE_AMOUNT,
  toCreditBuilderPocket,
} from './creditBuilderPockets.ts';
import { creditBuildersOf, MONTHLY_CENTS, requireCreditBuilder } from './creditBuilders.ts';

const CARDS: Record<string, CreditBuilderActivityCard | undefined> = {
  PAYMENT: {
    headline: 'Thanks for your payment',
    message: 'Each one on time helps to build your credit history.',
    message_type: 'RECURRING_CYCLE_PAYMENT_ONETIME',
  },
  AUTOPAY_PAYMENT: {
    headline: 'Right on track',
    message: 'Your last payment came in on time. Each one helps to build your credit history.',
    message_type: 'RECURRING_CYCLE_PAYMENT_AUTOPAY',
  },
};

export const creditBuilderMayLack = [
  'auto_pay.amount',
  'auto_pay_limits',
  'payout_destination',
  'remaining_amount',
  'credit_builder_payment_summary_snapshot',
  'credit_builder_payment_summary.payments_remaining',
  'credit_builder_payment_summary.admin_fee_due',
  'credit_builder_payment_summary.monthly_fee_due',
  'credit_builder_loan_terms.maturity_date',
  'credit_builder_loan_terms.payout_status',
  'credit_builder_loan_terms.customer_facing_loan_id',
  'credit_builder_loan_terms.accepted_date',
  'credit_builder_payment_summary.due_payment_offset_days',
  'credit_builder_loan_terms.installments',
  'set_aside_funds',
  'creation_date',
  'headline',
  'message_type',
  'loan_transaction_type',
];

export const creditBuilderRoutes: Route[] = [
  get<CreditBuilderPocket[]>('/credit-builder-pockets', ({ customer, query }) => {
    const ids = query.pocket_ids?.split(',') ?? [];
    return creditBuildersOf(customer)
      .filter(({ id }) => ids.includes(id))
      .map((account) => toCreditBuilderPocket(customer, account));
  }),
  get<TransactionListTransaction[]>('/credit-builder-pockets/:pocketId/transactions', (call) =>
    creditBuilderRowsOf(requireCreditBuilder(call.customer, call.params.pocketId)).slice(
      0,
      Number(call.query.limit ?? 25),
    ),
  ),
  get<CreditBuilderActivityCard>(
    '/credit-builder-pockets/:pocketId/activity-card',
    ({ customer, params }) =>
      CARDS[requireCreditBuilder(customer, params.pocketId).payments[0]?.kind ?? ''] ?? {},
  ),
];

const MOST_BY_ITSELF_CENTS = 150_00;

/** The agreement to it is a record of its own. */
function payByItself(customer: Customer, autopay: CreditBuilderAutopay) {
  const cents = toCents(autopay.amount_type.amount ?? 0);
  if (cents < MONTHLY_CENTS || cents > MOST_BY_ITSELF_CENTS) throw typeError(400, 'INVALID_AMOUNT');
  const sourceId = requirePaymentSource(customer, autopay);
  requireCreditBuilder(customer, autopay.pocket_id).autoPay = { sourceId, cents };
}

export const creditBuilderCommands = [
  bankingCommand('TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME', ({ customer, body }) => {
    refuseForRisk(body.amount);
    payFromPocket(customer, requireCreditBuilder(customer, body.destination_pocket_id), {
      pocketId: body.origin_pocket_id,
      amount: body.amount,
    });
  }),
  bankingCommand('ENABLE_CREDIT_BUILDER_AUTOPAY', ({ customer, body }) => {
    payByItself(customer, body);
  }),
  bankingCommand('UPDATE_CREDIT_BUILDER_AUTOPAY', ({ customer, body }) => {
    if (!requireCreditBuilder(customer, body.pocket_id).autoPay)
      throw typeError(409, 'AUTOPAY_OFF');
    payByItself(customer, body);
  }),
  bankingCommand('DISABLE_CREDIT_BUILDER_AUTOPAY', ({ customer, body }) => {
    requireCreditBuilder(customer, body.pocket_id).autoPay = undefined;
  }),
  bankingCommand('SET_LOAN_PAYOUT_DESTINATION', ({ customer, body }) => {
    const { pocket_id, payment_source, payment_source_id } = body;
    requirePaymentSource(customer, body);
    const account = requireCreditBuilder(customer, pocket_id);
    if (account.payoutStatus === 'COMPLETED') throw typeError(409, 'PAID_OUT');
    account.payoutTo = { payment_source, payment_source_id };
    if (account.payoutStatus === 'FAILED') {
      account.payoutStatus = undefined;
      planPayout(customer, account);
    }
  }),
  bankingCommand('SET_ASIDE_FUNDS', ({ customer, body }) => {
    const account = requireCreditBuilder(customer, body.credit_builder_pocket_id);
    // Money is offered to be set aside once, and set aside once.
    if (account.hasSetAside) return;
    if (body.set_aside_amount !== SET_ASIDE_AMOUNT) throw typeError(409, 'OFFER_CHANGED');
    const source = requirePocket(customer, body.set_aside_funds_payment_source_id);
    requireFunds(source, SET_ASIDE_AMOUNT);
    const goal = openGoal(customer, 'For credit builder');
    moveBetweenPockets(customer, {
      origin_pocket_id: source.pocket_id,
      destination_pocket_id: goal.pocket_id,
      amount: SET_ASIDE_AMOUNT,
    });
    account.hasSetAside = true;
  }),
];
