import type {
  CashAdvancePaymentBody,
  CashAdvanceRequestBody,
} from '@/domain/cashAdvance/endpoints';
import {
  CashAdvanceAccountStatus,
  CashAdvanceTransactionType,
} from '../../../src/domain/cashAdvance/endpoints.ts';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { book } from '../banking/ledger/ledger.ts';
import {
  type Pocket,
  requireAmount,
  requireFunds,
  requireOwnPocket,
} from '../banking/pockets/pockets.ts';
import { refuseForRisk } from '../banking/transfers/outcomes.ts';
import {
  addAdvance,
  addPayment,
  advancesOf,
  feeOf,
  MAX_CENTS,
  MIN_CENTS,
  owedBy,
  statusOf,
} from './advances.ts';

/** Pays an advance out into a pocket. */
export function drawAdvance(customer: Customer, body: CashAdvanceRequestBody) {
  const advances = advancesOf(customer);
  const pocket = requireOwnPocket(customer, body.pocket_id);
  const cents = requireAmount(body.amount);
  refuseForRisk(body.amount);
  if (statusOf(advances) !== CashAdvanceAccountStatus.Available) {
    throw typeError(409, 'ADVANCE_UNAVAILABLE');
  }
  if (cents < MIN_CENTS || cents > MAX_CENTS) throw typeError(422, 'AMOUNT_OUT_OF_LIMITS');
  if (toCents(body.fee) !== feeOf(cents)) throw typeError(422, 'FEE_CHANGED');

  addAdvance(advances, cents, pocket.name, dateOf(customer));
  bookInPocket(customer, pocket, cents);
}

/** Takes what the customer pays back out of a pocket. */
export function repayAdvance(customer: Customer, body: CashAdvancePaymentBody) {
  const advances = advancesOf(customer);
  const pocket = requireOwnPocket(customer, body.pocket_id);
  const cents = requireFunds(pocket, body.amount);
  refuseForRisk(body.amount);
  if (cents > owedBy(advances)) throw typeError(422, 'AMOUNT_ABOVE_OWED');

  addPayment(advances, cents, pocket.name, dateOf(customer));
  bookInPocket(customer, pocket, -cents);
}

const dateOf = ({ clock }: Customer) => new Date(clock.now()).toISOString();

function bookInPocket(customer: Customer, pocket: Pocket, cents: number) {
  const { Withdrawal, Payment } = CashAdvanceTransactionType;
  const isAdvance = cents > 0;
  book(customer, pocket, {
    description: isAdvance ? 'Cash advance' : 'Cash advance payment',
    category: 'Transfer',
    trn_code: TRN_CODE.CASH_ADVANCE,
    source_type: isAdvance ? Withdrawal : Payment,
    cents,
  });
}
