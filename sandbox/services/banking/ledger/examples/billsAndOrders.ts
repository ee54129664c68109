import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import type { Example } from './examplesOf.ts';

const BILL = { category: 'Utilities', trn_code: TRN_CODE.BILL_PAY };

export const billsAndOrders: Example = (daysAgo) => [
  {
    ...BILL,
    description: 'Springdale Water',
    bill_pay_status: 'Paid',
    bill_pay_details: {
      biller_id: 'springdale-water',
      payment_method: 'ELECTRONIC',
      estimated_payment_delivery: daysAgo(6),
      payment_completed_date: daysAgo(7, 10),
    },
    cents: -48_62,
    date: daysAgo(8),
  },
  {
    ...BILL,
    description: 'Ozark Waste Services',
    bill_pay_status: 'Payment issue',
    bill_pay_details: { biller_id: 'ozark-waste', payment_method: 'CHECK' },
    cents: -27_00,
    date: daysAgo(18),
  },
  {
    trn_id: 'bitcoin',
    description: 'Bitcoin',
    category: 'Investments',
    trn_code: TRN_CODE.CRYPTO_BUY,
    source_type: 'CRYPTOCURRENCY_BUY',
    crypto_details: { order_type: 'RECURRING' },
    crypto_order: {
      order_id: 'crypto-order-1',
      quote_id: 'crypto-quote-1',
      order_type: 'RECURRING',
      status: 'COMPLETED',
      source: { currency: 'USD', type: 'POCKET' },
      destination: { currency: 'BTC', type: 'CRYPTOCURRENCY' },
      total_amount: 20,
      created_at: daysAgo(9),
      finxact_transaction_id: 'bitcoin',
    },
    cents: -20_00,
    date: daysAgo(9),
  },
  {
    trn_id: 'shares',
    description: 'Investing',
    category: 'Transfer',
    trn_code: TRN_CODE.INVEST_BUY,
    invest_transaction: {
      id: 'invest-order-1',
      side: 'BUY',
      transaction_date: daysAgo(13),
      amount: 50,
      client_display: { title: 'Total Market Fund', description: 'Bought 0.18 shares' },
      trn_id: 'shares',
      trn_sequence_number: 1,
      type: 'PostedTransaction',
    },
    cents: -50_00,
    date: daysAgo(13),
  },
];
