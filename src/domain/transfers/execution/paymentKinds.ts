import { BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CASH_ADVANCE_CACHE_TAG,
  HALDEN_CREWLINE_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { inCardActivity } from './traces/cardPayments';
import { inCreditBuilder } from './traces/creditBuilderPayments';
import { amongCryptoOrders } from './traces/cryptoOrders';
import { amongInvestOrders } from './traces/investOrders';
import { inLoanSchedule } from './traces/loanPayments';
import { inOwnLoan } from './traces/ownLoanPayments';
import type { PaymentKind } from './traces/PaymentKind';
import { isPaymentSent } from './traces/pendingPayments';
import { amongPlans } from './traces/plans';
import { inPocket } from './traces/pocketRows';
import { inPointsLedger } from './traces/pointsLedger';

/** A card may have been removed on another device. */
const byCard = {
  isHeldWhilePending: true,
  touches: [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG],
} as const;

/** All kinds of payment: where customers are told of one in doubt, and how it is looked for. */
export const PAYMENT_KINDS = {
  'pocket-to-pocket': inPocket('accounts', { sources: ['POCKET_TRANSFER'] }),
  'pocket-to-external': inPocket('accounts', { sources: ['ACH_TRANSFER'] }),
  'external-to-pocket': inPocket('accounts', { sources: ['ACH_TRANSFER'] }),
  'debit-card-to-pocket': inPocket('accounts', { ...byCard, sources: ['DEBIT_CARD_FUNDING'] }),
  'pocket-to-debit-card': inPocket('accounts', { ...byCard, sources: ['DEBIT_OCT_OUT'] }),
  'recurring-transfer': amongPlans,
  'pocket-to-person': inPocket('people', {
    sources: ['VANTU_TO_VANTU'],
    isPendingSent: isPaymentSent,
  }),
  'global-transfer': inPocket('abroad', { sources: ['GLOBAL_TRANSFER'] }),
  'mailed-check': inPocket('mail', { sources: ['CHECK'], canBeCanceled: true }),
  'bill-payment': inPocket('biller', { sources: ['BILL_PAY'], canBeCanceled: true }),
  'pay-to-pocket': inPocket('account from pay', { touches: [HALDEN_CREWLINE_CACHE_TAG] }),
  'cash-advance': inPocket('cash advance', {
    sources: ['CASH_ADVANCE_WITHDRAWAL', 'CASH_ADVANCE_PAYMENT'],
    touches: [HALDEN_CASH_ADVANCE_CACHE_TAG],
  }),
  'credit-card-payment': inCardActivity,
  'own-loan-payment': inOwnLoan,
  'credit-builder-payment': inCreditBuilder,
  'loan-payment': inLoanSchedule,
  'points-redemption': inPointsLedger,
  'crypto-order': amongCryptoOrders,
  'invest-order': amongInvestOrders,
};

type Kinds = typeof PAYMENT_KINDS;
type WhereOf<Kind> = Kind extends PaymentKind<infer Where> ? Where : never;

/** Where a payment shows once it is made. */
export type Trail = {
  [Name in keyof Kinds]: { type: Name; cents: number } & WhereOf<Kinds[Name]>;
}[keyof Kinds];
