import { TRN_CODE } from '../../../../../src/domain/transactions/trnCodes.ts';
import type { Example } from './examplesOf.ts';

/** What someone who trades now and then has bought and sold. */
export const cryptoOrders: Example = (daysAgo) =>
  [
    { coin: 'BTC', name: 'Bitcoin', dollars: 25, days: 3, order_type: 'RECURRING' },
    { coin: 'ETH', name: 'Ether', dollars: -60, days: 17, order_type: 'SINGLE' },
    { coin: 'BTC', name: 'Bitcoin', dollars: 150, days: 41, order_type: 'SINGLE' },
  ].map(({ coin, name, dollars, days, order_type }, index) => {
    const isBuy = dollars > 0;
    const pocket = { currency: 'USD', type: 'POCKET' } as const;
    const account = { currency: coin, type: 'CRYPTOCURRENCY' } as const;
    const trn_id = `crypto-${index + 1}`;
    return {
      trn_id,
      description: name,
      category: 'Investments',
      trn_code: isBuy ? TRN_CODE.CRYPTO_BUY : TRN_CODE.CRYPTO_SELL,
      source_type: isBuy ? 'CRYPTOCURRENCY_BUY' : 'CRYPTOCURRENCY_SELL',
      crypto_details: { order_type },
      crypto_order: {
        order_id: `crypto-order-${index + 1}`,
        quote_id: `crypto-quote-${index + 1}`,
        order_type,
        status: 'COMPLETED',
        source: isBuy ? pocket : account,
        destination: isBuy ? account : pocket,
        total_amount: Math.abs(dollars),
        created_at: daysAgo(days),
        finxact_transaction_id: trn_id,
      },
      cents: -dollars * 100,
      date: daysAgo(days),
    };
  });
