import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  INVEST_ACCOUNT_CACHE_TAG,
  INVEST_ORDER_CACHE_TAG,
  INVEST_ORDERS_CACHE_TAG,
  INVEST_PERFORMANCE_CACHE_TAG,
  INVEST_PORTFOLIO_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { investOrdersApi, latestOrdersOf } from '@/domain/invest/investOrdersApi';
import type { PaymentKind } from './PaymentKind';

type Where = { accountId: string; symbol: string; isSell: boolean };

/**
 * Shares that are bought or sold. What a sale brings is only known once it is made, so the amount doesn't tell
 * one from another.
 */
export const amongInvestOrders: PaymentKind<Where> = {
  toldAt: 'shares',
  touches: [
    INVEST_ORDERS_CACHE_TAG,
    INVEST_ORDER_CACHE_TAG,
    INVEST_PORTFOLIO_CACHE_TAG,
    INVEST_PERFORMANCE_CACHE_TAG,
    INVEST_ACCOUNT_CACHE_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ],
  canBeCanceled: true,
  async read({ dispatch }, { accountId, symbol, isSell }, options) {
    const { initiate } = investOrdersApi.endpoints.getInvestOrders;
    const args = latestOrdersOf(accountId, symbol);
    const { transactions } = await dispatch(initiate(args, options)).unwrap();
    return transactions
      .filter(({ side, status }) => side === (isSell ? 'SELL' : 'BUY') && status !== 'CANCELED')
      .map(({ id, transaction_date = '' }) => ({ id, madeAt: Date.parse(transaction_date) }));
  },
};
