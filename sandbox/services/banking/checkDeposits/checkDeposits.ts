import type {
  CheckDepositStatus,
  RdcCheckStatus,
} from '@/modules/banking/endpoints/checkDepositTypes';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { TRN_CODE } from '../ledger/codes.ts';
import { bookPending } from '../ledger/ledger.ts';
import type { Pocket } from '../pockets/pockets.ts';

const REVIEW_STARTS_MS = 60_000;

const depositsOf = perCustomer((): RdcCheckStatus[] => []);

/** A check goes through its review by the clock; its money is there, or refused, after a day. */
export function depositCheck(
  customer: Customer,
  pocket: Pocket,
  check: { receiptNumber: string; cents: number; isRefusedLater: boolean },
) {
  const { receiptNumber, cents, isRefusedLater } = check;
  const now = customer.clock.now();
  const deposit: RdcCheckStatus = {
    receipt_number: receiptNumber,
    pocket_id: pocket.pocket_id,
    status: 'SUBMITTED',
    original_amount: toDollars(cents),
    status_history: [],
  };
  const reach = (status: CheckDepositStatus, at: number) => {
    deposit.status = status;
    deposit.status_history.push({ status, transaction_date: new Date(at).toISOString() });
  };
  reach('SUBMITTED', now);
  depositsOf(customer).unshift(deposit);

  const pending = bookPending(customer, pocket, {
    description: 'Check deposit',
    category: 'Check',
    trn_code: TRN_CODE.CHECK_DEPOSIT,
    source_type: 'CHECK_MOBILE_DEPOSIT',
    type: 'PendingRDC',
    receipt_number: receiptNumber,
    rdc_status: 'SUBMITTED',
    cents,
  });
  plan(customer, now + REVIEW_STARTS_MS, (at) => reach('REVIEW_STARTED', at));
  plan(customer, now + DAY_IN_MS, (at) => {
    if (isRefusedLater) {
      reach('DECLINED', at);
      pending.cancel();
      return;
    }
    deposit.approved_amount = deposit.original_amount;
    reach('APPROVED', at);
    reach('TRANSACTION_COMPLETED', at);
    pending.arrive();
  });
}

export const checkDepositRoutes: Route[] = [
  get<{ data: RdcCheckStatus[] }>('/check-deposits', ({ customer }) => {
    const data = depositsOf(customer);
    if (data.length === 0) throw notFound('NO_CHECK_DEPOSITS');
    return { data };
  }),
  get<RdcCheckStatus>('/check-deposits/:receiptNumber', ({ customer, params }) => {
    const deposit = depositsOf(customer).find(
      ({ receipt_number }) => receipt_number === params.receiptNumber,
    );
    if (!deposit) throw notFound('CHECK_DEPOSIT_NOT_FOUND');
    return deposit;
  }),
];
