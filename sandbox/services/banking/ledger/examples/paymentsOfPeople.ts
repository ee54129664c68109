import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import type { Booking } from '../ledger.ts';
import type { Example } from './examplesOf.ts';

type Words = { note?: string; recipient_message?: string };

function payment(id: string, name: string, cents: number, words: Words): Booking {
  const title = `${cents < 0 ? 'To' : 'From'} ${name}`;
  return {
    trn_id: id,
    description: title,
    category: 'Transfer',
    trn_code: cents < 0 ? TRN_CODE.VANTU_TO_VANTU_SEND : TRN_CODE.VANTU_TO_VANTU_RECEIVE,
    source_type: 'VANTU_TO_VANTU',
    client_display: { title, description: words.note },
    vantu_to_vantu_details: {
      vantu_to_vantu_id: id,
      counter_party_full_name: name,
      counter_party_first_name: name.split(' ')[0],
      ...words,
    },
    cents,
  };
}

export const paymentsOfPeople: Example = (daysAgo) => [
  { ...payment('from-ana', 'Ana López', 32_50, { note: 'Concert ticket' }), date: daysAgo(2, 19) },
  {
    ...payment('to-bob', 'Bob Chen', -18_00, { note: 'Pizza', recipient_message: 'Any time!' }),
    date: daysAgo(6, 21),
  },
  { ...payment('to-priya', 'Priya Nair', -45_00, { note: 'Book club' }), date: daysAgo(16) },
  {
    ...payment('priya-refund', 'Priya Nair', 45_00, {}),
    date: daysAgo(15),
    reverse_transaction_id: 'to-priya',
    originatingId: 'to-priya',
  },
];
