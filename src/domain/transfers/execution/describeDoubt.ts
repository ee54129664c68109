import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Doubt } from './doubts';
import type { Trail } from './paymentKinds';
import './strings';

const TEXTS = {
  made: 'paymentMadeAfterAllText',
  told: 'paymentMadeAfterAllText',
  waiting: 'paymentWaitingText',
  canceled: 'paymentCanceledText',
  rejected: 'paymentRejectedText',
  'never made': 'paymentNeverMadeText',
  open: 'paymentInDoubtText',
};

/** How much went where, within a sentence. */
export const nameDoubt = ({ amount, payee, trail }: Doubt): string =>
  templateTs1(nameOf(trail), { amount: toCurrencyFormat(amount), payee }) ?? '';

/** Says what is known now of a payment that was in doubt. */
export const describeDoubt = (doubt: Doubt): string =>
  templateTs1(TEXTS[doubt.ending ?? 'open'], {
    payment: nameDoubt(doubt),
    place: templateTs1(placeOf(doubt.trail)),
    time: toDateFormat(new Date(doubt.since), 'l_time'),
  }) ?? '';

/** An order for coins or shares. */
const isOrder = (trail: Trail) => trail.type === 'crypto-order' || trail.type === 'invest-order';

/** Coins or shares become money, so that none is sent to anybody. */
export const isSale = (trail: Trail): boolean => isOrder(trail) && trail.isSell;

function nameOf(trail: Trail) {
  if (isSale(trail)) return 'salePaymentText';
  return isOrder(trail) ? 'purchasePaymentText' : 'sentPaymentText';
}

function placeOf(trail: Trail) {
  if (isOrder(trail)) return 'ordersPlace';
  return trail.type === 'recurring-transfer' ? 'plansPlace' : 'activityPlace';
}
