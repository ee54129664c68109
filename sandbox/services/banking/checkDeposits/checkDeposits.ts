import type { RdcCheckStatus, RdcStatusType } from '@/domain/transactions/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { bookPending } from '../ledger/ledger.ts';
import type { Pocket } from '../pockets/pockets.ts';
import { CHECK_DEPOSIT_ROW, pastDepositsOf } from './pastDeposits.ts';
import { SAMPLE_PHOTOS } from './samplePhotos.ts';

const REVIEW_STARTS_MS = 60_000;

const depositsOf = perCustomer((customer) =>
  pastDepositsOf(customer).map(({ deposit }) => deposit),
);

export type Check = {
  receiptNumber: string;
  cents: number;
  isRefusedLater: boolean;
  photos?: typeof SAMPLE_PHOTOS;
};

/**
 * A check goes through its review by the clock; its money is there, or refused, after a day. Gives the
 * function that takes the check back before.
 */
export function depositCheck(customer: Customer, pocket: Pocket, check: Check) {
  const { receiptNumber, cents, isRefusedLater, photos = SAMPLE_PHOTOS } = check;
  const now = customer.clock.now();
  const deposit: RdcCheckStatus = {
    ...photos,
    receipt_number: receiptNumber,
    pocket_id: pocket.pocket_id,
    status: 'SUBMITTED',
    original_amount: toDollars(cents),
    status_history: [],
  };
  let isTakenBack = false;
  const reach = (status: RdcStatusType, at: number) => {
    deposit.status = status;
    deposit.status_history?.push({ status, transaction_date: new Date(at).toISOString() });
  };
  reach('SUBMITTED', now);
  depositsOf(customer).unshift(deposit);

  const pending = bookPending(customer, pocket, {
    ...CHECK_DEPOSIT_ROW,
    type: 'PendingRDC',
    receipt_number: receiptNumber,
    rdc_status: 'SUBMITTED',
    cents,
  });
  plan(customer, now + REVIEW_STARTS_MS, (at) => reach('REVIEW_STARTED', at));
  plan(customer, now + DAY_IN_MS, (at) => {
    if (isTakenBack) return;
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
  return () => {
    isTakenBack = true;
    depositsOf(customer).splice(depositsOf(customer).indexOf(deposit), 1);
    pending.cancel();
  };
}

export const checkDepositRoutes: Route[] = [
  get<{ data: RdcCheckStatus[] }>('/check-deposits', ({ customer }) => {
    const data = depositsOf(customer).map(
      ({ front_base64_image, back_base64_image, ...deposit }) => deposit,
    );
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
