import type {
  CreditBuilderActivityCard,
  CreditBuilderPocket,
} from '@/domain/creditBuilder/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { book } from '../ledger/ledger.ts';
import { requireFunds, requireOwnPocket } from '../pockets/pockets.ts';
import {
  type CreditBuilder,
  creditBuilderPaymentsOf,
  creditBuildersOf,
  payCreditBuilder,
  toCreditBuilderPocket,
} from './creditBuilders.ts';

function requireAccount(customer: Customer, id: string | undefined): CreditBuilder {
  const account = creditBuildersOf(customer).find((one) => one.id === id);
  if (!account) throw notFound('CREDIT_BUILDER_NOT_FOUND');
  return account;
}

export const creditBuilderRoutes: Route[] = [
  get<CreditBuilderPocket[]>('/credit-builder-pockets', ({ customer, query }) => {
    const ids = query.pocket_ids?.split(',') ?? [];
    return creditBuildersOf(customer)
      .filter(({ id }) => ids.includes(id))
      .map((account) => toCreditBuilderPocket(customer, account));
  }),
  get<TransactionListTransaction[]>('/credit-builder-pockets/:pocketId/transactions', (call) =>
    creditBuilderPaymentsOf(requireAccount(call.customer, call.params.pocketId)).slice(
      0,
      Number(call.query.limit ?? 25),
    ),
  ),
  get<CreditBuilderActivityCard>(
    '/credit-builder-pockets/:pocketId/activity-card',
    ({ customer, params }) => {
      requireAccount(customer, params.pocketId);
      return {
        headline: 'Right on track',
        message: 'Your last payment came in on time. Each one helps to build your credit history.',
        message_type: 'RECURRING_CYCLE_PAYMENT_AUTOPAY',
      };
    },
  ),
];

export const creditBuilderCommands = [
  bankingCommand('TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME', ({ customer, body }) => {
    const from = requireOwnPocket(customer, body.origin_pocket_id);
    const account = requireAccount(customer, body.destination_pocket_id);
    const cents = requireFunds(from, body.amount);
    book(customer, from, {
      description: 'Credit builder',
      category: 'Transfer',
      trn_code: TRN_CODE.CREDIT_BUILDER_PAYMENT,
      client_display: { title: 'Credit builder payment' },
      cents: -cents,
    });
    payCreditBuilder(customer, account, cents);
  }),
];
