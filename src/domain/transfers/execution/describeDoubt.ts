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
export function describeDoubt(doubt: Doubt): string {
  const { trail, ending = 'open', since } = doubt;
  const isMade = ending === 'made' || ending === 'told';
  const text = templateTs1(
    isMade && ARRIVE_LATER.has(trail.type) ? 'paymentSentAfterAllText' : TEXTS[ending],
    {
      payment: nameDoubt(doubt),
      place: templateTs1(placeOf(trail)),
      time: toDateFormat(new Date(since), 'l_time'),
    },
  );
  // The buys that are to follow are set up after the first one, by the page that was left.
  const isFirstAlone = (isMade || ending === 'waiting') && isOrder(trail) && trail.isRepeated;
  return isFirstAlone ? `${text} ${templateTs1(REPEATS[trail.type])}` : `${text}`;
}

/** Whoever gets the money may have to claim it, other banks take days, and a bill may be paid on a day ahead. */
const ARRIVE_LATER = new Set<Trail['type']>([
  'pocket-to-person',
  'pocket-to-external',
  'external-to-pocket',
  'global-transfer',
  'mailed-check',
  'bill-payment',
]);

const REPEATS = { 'crypto-order': 'coinRepeatsText', 'invest-order': 'shareRepeatsText' };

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
