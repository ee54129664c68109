import type {
  CashAdvanceAccount,
  CashAdvanceOptBody,
  CashAdvanceOptInReply,
  CashAdvancePaymentBody,
  CashAdvanceRequestBody,
  CashAdvanceTransaction,
  CashAdvanceTransactionsReply,
} from '@/domain/cashAdvance/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CASH_ADVANCE_HALDEN_BASE_API_URL,
  CASH_ADVANCE_PATHS as PATHS,
} from '../../../src/domain/cashAdvance/endpoints.ts';
import { accountIdOf, enroll } from '../../customers/becomeCustomer.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { type CustomerCall, get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { holdsChecking } from '../banking/pockets/pockets.ts';
import { upToDate } from '../banking/upToDate.ts';
import { accountOf, advancesOf, owedBy, toReply } from './advances.ts';
import { drawAdvance, repayAdvance } from './moveMoney.ts';

/** New tokens carry the product only after a while. */
const READS_UNTIL_ENROLLED = 2;

const ofOwn = <Body, Reply>(answer: (call: CustomerCall<Body>) => Reply) =>
  forOwnAccount('vantu_cash_advance', 'accountId', answer);

function optIn(customer: Customer): CashAdvanceOptInReply {
  if (!holdsChecking(customer)) throw typeError(403, 'NO_CHECKING_ACCOUNT');
  advancesOf(customer).isOptedOut = false;
  enroll(customer, 'vantu_cash_advance', { afterReads: READS_UNTIL_ENROLLED });
  return { account_id: accountIdOf(customer, 'vantu_cash_advance') };
}

function optOut(customer: Customer) {
  const advances = advancesOf(customer);
  if (owedBy(advances) > 0) throw typeError(409, 'ADVANCE_UNPAID');
  advances.isOptedOut = true;
}

function pageOf(customer: Customer, { next, limit }: CustomerCall['query']) {
  const { rows } = advancesOf(customer);
  const start = rows.findIndex(({ trn_id }) => trn_id === next) + 1;
  const page = rows.slice(start, start + Number(limit));
  const hasMore = start + page.length < rows.length;
  return { transactions: page.map(toReply), next: hasMore ? page.at(-1)?.trn_id : undefined };
}

function transactionOf(
  customer: Customer,
  { transactionId, sequenceNumber }: CustomerCall['params'],
) {
  const row = advancesOf(customer).rows.find(
    (each) => each.trn_id === transactionId && String(each.sequence_number) === sequenceNumber,
  );
  if (!row) throw notFound('TRANSACTION_NOT_FOUND');
  return toReply(row);
}

export const cashAdvance: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CASH_ADVANCE_HALDEN_BASE_API_URL}`,
  mayLack: [
    'due_date',
    'client_display',
    'is_debit',
    'trn_code',
    'source_account_display_name',
    'destination_account_display_name',
    'trn_type_display',
    'originating_transaction_id',
    'originating_transaction_sequence_number',
  ],
  routes: [
    post<CashAdvanceOptBody, CashAdvanceOptInReply>(PATHS.OPT_IN, ({ customer }) =>
      optIn(customer),
    ),
    post<CashAdvanceOptBody>(PATHS.OPT_OUT, ({ customer }) => optOut(customer)),
    get<CashAdvanceAccount>(
      PATHS.ACCOUNT,
      ofOwn(({ customer, params }) => accountOf(customer, params.accountId ?? '')),
    ),
    post(
      PATHS.ADVANCES,
      ofOwn(({ customer, body }: CustomerCall<CashAdvanceRequestBody>) =>
        drawAdvance(customer, body),
      ),
    ),
    post(
      PATHS.PAYMENTS,
      ofOwn(({ customer, body }: CustomerCall<CashAdvancePaymentBody>) =>
        repayAdvance(customer, body),
      ),
    ),
    get<CashAdvanceTransactionsReply>(
      PATHS.TRANSACTIONS,
      ofOwn(({ customer, query }) => pageOf(customer, query)),
    ),
    get<CashAdvanceTransaction>(
      PATHS.TRANSACTION,
      ofOwn(({ customer, params }) => transactionOf(customer, params)),
    ),
  ].map(upToDate),
};
