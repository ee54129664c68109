import type { BankingDebitCard } from '@/domain/banking/debitCards';
import type {
  BankingFee,
  CreditLinePaymentSummary,
  ServiceWithFee,
} from '@/domain/banking/endpoints';
import type { BankingUser } from '../../../src/domain/bankingUser/endpoints';
import type { BankingUserFeatures } from '../../../src/domain/bankingUser/featureKeys';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { catchUp } from './calendar.ts';
import { replaceCards } from './cards/newCards.ts';
import { scanCashBarcode } from './cashBarcodes/cashBarcodes.ts';
import { type Check, depositCheck } from './checkDeposits/checkDeposits.ts';
import {
  type CreditBuilderChange,
  changeCreditBuilders,
} from './creditBuilder/creditBuilderPayments.ts';
import { buyWithCard, type CardPurchase, refundPurchase } from './ledger/cardPurchases.ts';
import { dropKeptLists } from './ledger/keptLists.ts';
import { type Booking, book, bookPending } from './ledger/ledger.ts';
import { allowCancel } from './ledger/transactionCommands.ts';
import { planLoanAutopay } from './loans/loanAutopay.ts';
import { changeLoan, type LoanChange } from './loans/loans.ts';
import { linkedAccountEndingIn } from './outside/linkedAccounts.ts';
import { openPocket } from './pockets/openPocket.ts';
import { checkingOf, pocketsOf } from './pockets/pockets.ts';
import { protectionsOf } from './pockets/protections.ts';
import { bankingUserOf } from './users/bankingUser.ts';
import { featuresOf } from './users/features.ts';
import { feesOf } from './users/fees.ts';

export type BankingChange = {
  /** Fields of the customer's record. */
  user?: Partial<BankingUser>;
  features?: BankingUserFeatures;
  /** A feature's code, by the feature's name; none puts it back in service. */
  codes?: Record<string, string | null>;
  /** Debit cards in place of the customer's; what isn't given is as on any other. */
  cards?: Partial<BankingDebitCard>[];
  /** Something bought with the debit card just now. */
  purchase?: CardPurchase;
  /** What a shop gives back of such a purchase. */
  refund?: CardPurchase;
  /** Opens a credit line, backed by the linked account with these last digits. */
  creditLineBackedBy?: string;
  /** What the customer has borrowed on it, in dollars, and what is due. */
  creditLine?: { limit: number; owed: number; due: CreditLinePaymentSummary };
  /** How commands about savings backup and overdraft behave. */
  protections?: Partial<ReturnType<typeof protectionsOf>>;
  /** A check photographed just now. */
  check?: Check;
  /** A cashier scans the barcode for cash; who pays in hands over this many dollars. */
  scan?: { amount?: number };
  fees?: Partial<Record<ServiceWithFee, BankingFee>>;
  /** Rows of any kind, booked one after the other. */
  bookings?: Booking[];
  creditBuilder?: CreditBuilderChange;
  /** Pockets opened on another device. */
  pockets?: Parameters<typeof openPocket>[1][];
  /** Fields of loans, by the loan's name. */
  loans?: LoanChange[];
};

/** What tests and developers change of an account from outside. */
export function changeBanking(
  customer: Customer,
  {
    user,
    features,
    codes,
    cards,
    purchase,
    refund,
    creditLineBackedBy,
    creditLine,
    protections,
    check,
    scan,
    fees,
    bookings,
    creditBuilder,
    pockets = [],
    loans = [],
  }: BankingChange,
) {
  // What was due before comes first.
  catchUp(customer);
  const record = bankingUserOf(customer);
  Object.assign(record, user);
  Object.assign(featuresOf(customer), features);
  Object.assign(feesOf(customer), fees);
  for (const [feature, code] of Object.entries(codes ?? {})) {
    const others = record.features?.filter((entry) => entry.feature !== feature) ?? [];
    const entry = { feature, availability: { applied_codes: [code] } };
    record.features = code ? [...others, entry] : others;
  }
  if (creditBuilder) changeCreditBuilders(customer, creditBuilder);
  pocketsOf(customer).push(...pockets.map((opening) => openPocket(customer, opening)));
  for (const loan of loans) changeLoan(customer, loan);
  if (loans.length > 0) planLoanAutopay(customer);
  if (cards) replaceCards(customer, cards);
  if (purchase) buyWithCard(customer, purchase);
  if (refund) refundPurchase(customer, refund);
  if (creditLineBackedBy) {
    const { linked_account_id } = linkedAccountEndingIn(customer, creditLineBackedBy) ?? {};
    pocketsOf(customer).push(
      openPocket(customer, { name: 'Credit line', type: 'Borrowing', linked_account_id }),
    );
  }
  if (creditLine) {
    const { limit, owed, due: payment_summary } = creditLine;
    pocketsOf(customer).push(
      openPocket(customer, {
        name: 'Credit line',
        type: 'Borrowing',
        balanceCents: toCents(owed),
        limitCents: toCents(limit),
        payment_summary,
      }),
    );
  }
  Object.assign(protectionsOf(customer), protections);
  if (check) depositCheck(customer, requireChecking(customer), check);
  if (scan) scanCashBarcode(customer, scan);
  for (const booking of bookings ?? []) bookInChecking(customer, booking);
  dropKeptLists(customer);
}

function requireChecking(customer: Customer) {
  const checking = checkingOf(customer);
  if (!checking) throw notFound('POCKET_NOT_FOUND');
  return checking;
}

/** A row as it is given; a pending one stays so, unless it is canceled. */
function bookInChecking(customer: Customer, booking: Booking) {
  const checking = requireChecking(customer);
  if (booking.type === 'PendingTransaction') {
    const { trnId, cancel } = bookPending(customer, checking, booking);
    allowCancel(customer, trnId, cancel);
  } else {
    book(customer, checking, booking);
  }
}
