import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Doubt } from './doubts';
import './strings';

const TEXTS = {
  made: 'paymentMadeAfterAllText',
  told: 'paymentMadeAfterAllText',
  'never made': 'paymentNeverMadeText',
  open: 'paymentInDoubtText',
};

/** Says what is known now of a payment that was in doubt. */
export const describeDoubt = ({ amount, payee, trail, since, ending }: Doubt): string =>
  templateTs1(TEXTS[ending ?? 'open'], {
    amount: toCurrencyFormat(amount),
    payee,
    place: templateTs1(trail.type === 'recurring-transfer' ? 'plansPlace' : 'activityPlace'),
    time: toDateFormat(new Date(since), 'l_time'),
  }) ?? '';
