import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import { purchaseAt } from '../purchaseAt.ts';
import type { Example } from './examplesOf.ts';

export const feesAndCover: Example = (daysAgo) => [
  {
    trn_id: 'atm-cash',
    description: 'Lakeside ATM',
    category: 'Cash & ATM',
    trn_code: TRN_CODE.ATM_WITHDRAWAL,
    source_type: 'PHYSICAL_CARD',
    client_display: { title: 'Lakeside ATM', description: 'Rogers, AR' },
    cents: -60_00,
    date: daysAgo(3, 17),
  },
  {
    description: 'ATM fee',
    category: 'Fees & Charges',
    trn_code: TRN_CODE.ATM_FEE,
    source_type: 'OTC_WITHDRAWAL_FEE',
    originatingId: 'atm-cash',
    cents: -3_00,
    date: daysAgo(3, 17.01),
  },

  // Longer ago than the thirty days that limits count.
  {
    trn_id: 'push-to-card',
    description: 'Ridgeway Bank debit card',
    category: 'Transfer',
    trn_code: TRN_CODE.PUSH_TO_CARD,
    source_type: 'DEBIT_OCT_OUT',
    wallet_device_details: { issuer: 'Ridgeway Bank', network_name: 'Visa', last4: '4417' },
    cents: -150_00,
    date: daysAgo(33),
  },
  {
    description: 'Instant transfer fee',
    category: 'Fees & Charges',
    trn_code: TRN_CODE.TRANSFER_FEE,
    source_type: 'DEBIT_OCT_OUT_FEE',
    originatingId: 'push-to-card',
    cents: -3_00,
    date: daysAgo(33, 12.01),
  },

  {
    ...purchaseAt('Bramble Auto Repair', 'Service & Parts'),
    trn_id: 'car-repair',
    cents: -412_80,
    date: daysAgo(21),
  },
  {
    description: 'Overdraft coverage',
    category: 'Transfer',
    trn_code: TRN_CODE.OVERDRAFT,
    originatingId: 'car-repair',
    client_display: {
      details: [
        { title: 'Type', value: 'Overdraft coverage' },
        { title: 'To', value: 'Checking' },
        { title: 'Fee', value: '$0.00' },
        { title: 'Paid back', value: daysAgo(19) },
      ],
    },
    cents: 37_15,
    date: daysAgo(21, 12.01),
  },
];
