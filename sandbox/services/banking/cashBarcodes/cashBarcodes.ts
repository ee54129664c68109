import type { CashBarcode, CashOutLimits } from '@/domain/banking/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { DAY_IN_MS } from '../calendar.ts';
import { book, entriesOf } from '../ledger/ledger.ts';
import { type Pocket, requireAmount, requirePocket } from '../pockets/pockets.ts';
import { chargeFee, requireFundsWithFee } from '../users/fees.ts';

const WORKS_FOR_MS = 30 * 60_000;
const DAILY_CENTS = 500_00;
const WEEKLY_CENTS = 1_000_00;
const LEAST_WITHDRAWAL = 20;
/** Of every barcode, as registers expect them. */
const FIRST_DIGITS = '79936604182750';
const service = 'BARCODE_CASH_OUT';

type Barcode = CashBarcode & {
  pocket: Pocket;
  endsAt: number;
  /** What a cashier hands out; who pays in says so at the register. */
  withdrawnCents?: number;
};

const barcodesOf = perCustomer((): Barcode[] => []);

function withdrawnSince(customer: Customer, days: number): number {
  const since = new Date(customer.clock.now() - days * DAY_IN_MS).toISOString();
  return entriesOf(customer)
    .filter(({ trn_code, date }) => trn_code === TRN_CODE.BARCODE_CASH_WITHDRAWAL && date > since)
    .reduce((cents, { amount }) => cents + toCents(amount), 0);
}

function requireWithinLimits(customer: Customer, cents: number) {
  const isTooMuch =
    withdrawnSince(customer, 1) + cents > DAILY_CENTS ||
    withdrawnSince(customer, 7) + cents > WEEKLY_CENTS;
  if (isTooMuch) throw typeError(400, 'LIMIT_EXCEEDED');
}

/** Only the newest barcode works, so that nobody is paid twice for one wish. */
function issue(customer: Customer, pocket: Pocket, withdrawnCents?: number): CashBarcode {
  const barcodes = barcodesOf(customer);
  for (const earlier of barcodes) if (earlier.status === 'OPEN') earlier.status = 'EXPIRED';
  const number = `${barcodes.length + 1}`.padStart(4, '0');
  const barcode: Barcode = {
    barcode_id: `cash-barcode-${number}`,
    barcode: FIRST_DIGITS + number,
    status: 'OPEN',
    pocket,
    endsAt: customer.clock.now() + WORKS_FOR_MS,
    withdrawnCents,
  };
  barcodes.push(barcode);
  return toReply(barcode);
}

const toReply = ({ barcode_id, barcode, status, amount }: Barcode): CashBarcode => ({
  barcode_id,
  barcode,
  status,
  amount,
});

function endWhenDue(customer: Customer, barcode: Barcode): Barcode {
  if (barcode.status === 'OPEN' && customer.clock.now() >= barcode.endsAt) {
    barcode.status = 'EXPIRED';
  }
  return barcode;
}

/** A cashier scans the customer's newest barcode, and takes this much or hands out what it says. */
export function scanCashBarcode(customer: Customer, { amount }: { amount?: number }) {
  const newest = barcodesOf(customer).at(-1);
  if (!newest || endWhenDue(customer, newest).status !== 'OPEN') {
    throw typeError(422, 'BARCODE_NOT_VALID');
  }
  const { pocket, withdrawnCents } = newest;
  if (withdrawnCents === undefined) {
    const cents = requireAmount(amount ?? 0);
    book(customer, pocket, {
      description: 'Grovane',
      category: 'Transfer',
      trn_code: TRN_CODE.BARCODE_CASH_DEPOSIT,
      source_type: 'BARCODE_CASH_DEPOSIT',
      cents,
    });
    newest.amount = toDollars(cents);
  } else {
    newest.amount = toDollars(withdrawnCents);
    requireFundsWithFee(customer, pocket, { amount: newest.amount, service });
    requireWithinLimits(customer, withdrawnCents);
    const { trn_id } = book(customer, pocket, {
      description: 'Grovane',
      category: 'Barcode Cash Withdrawal',
      trn_code: TRN_CODE.BARCODE_CASH_WITHDRAWAL,
      source_type: 'BARCODE_CASH_WITHDRAWAL',
      cents: -withdrawnCents,
    });
    chargeFee(customer, pocket, {
      service,
      description: 'Cash withdrawal fee',
      trn_code: TRN_CODE.BARCODE_CASH_FEE,
      source_type: 'BARCODE_CASH_OUT_FEE',
      originatingId: trn_id,
    });
  }
  newest.status = 'USED';
}

export const cashBarcodeCommands = [
  bankingCommand('CREATE_CASH_IN_BARCODE', ({ customer, body }) =>
    issue(customer, requirePocket(customer, body.pocket_id)),
  ),
  bankingCommand('CREATE_CASH_OUT_BARCODE', ({ customer, body: { pocket_id, amount } }) => {
    const pocket = requirePocket(customer, pocket_id);
    const cents = requireFundsWithFee(customer, pocket, { amount, service });
    if (amount < LEAST_WITHDRAWAL) throw typeError(422, 'AMOUNT_TOO_SMALL');
    requireWithinLimits(customer, cents);
    return issue(customer, pocket, cents);
  }),
];

/** Members of the limits. */
export const cashBarcodesMayLack = [
  'daily_limit',
  'daily_limit_used',
  'weekly_limit',
  'weekly_limit_used',
  'minimum_amount',
];

export const cashBarcodeRoutes: Route[] = [
  get<CashBarcode>('/cash-barcodes/:barcodeId', ({ customer, params }) => {
    const barcode = barcodesOf(customer).find(({ barcode_id }) => barcode_id === params.barcodeId);
    if (!barcode) throw notFound('BARCODE_NOT_FOUND');
    return toReply(endWhenDue(customer, barcode));
  }),
  get<CashOutLimits>('/users/:userId/limits/barcode-cash-out', ({ customer }) => ({
    daily_limit: toDollars(DAILY_CENTS),
    daily_limit_used: toDollars(withdrawnSince(customer, 1)),
    weekly_limit: toDollars(WEEKLY_CENTS),
    weekly_limit_used: toDollars(withdrawnSince(customer, 7)),
    minimum_amount: LEAST_WITHDRAWAL,
  })),
];
