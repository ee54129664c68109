import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  INVEST_ACCOUNT_CACHE_TAG,
  INVEST_ORDER_CACHE_TAG,
  INVEST_ORDERS_CACHE_TAG,
  INVEST_PERFORMANCE_CACHE_TAG,
  INVEST_PORTFOLIO_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { investOrdersApi, latestOrdersOf } from '@/domain/invest/investOrdersApi';
import type { PaymentKind, Progress } from './PaymentKind';

type Where = {
  accountId: string;
  symbol: string;
  isSell: boolean;
  /** The first of several buys. */
  isRepeated?: boolean;
};

const PROGRESS: Partial<Record<string, Progress>> = {
  NEW: 'waiting',
  CANCELED: 'canceled',
  REJECTED: 'rejected',
};

/** Shares that are bought or sold, each under the id that the app has given its order. */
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
  isListedByKey: true,
  canBeCanceled: true,
  async read({ dispatch }, { accountId, symbol }, options) {
    const { initiate } = investOrdersApi.endpoints.getInvestOrders;
    const args = latestOrdersOf(accountId, symbol);
    const { transactions } = await dispatch(initiate(args, options)).unwrap();
    return transactions.map(({ id, status = '', quantity }) => ({
      id,
      // What has traded anything was made, also if the rest of it was canceled.
      progress: quantity ? undefined : PROGRESS[status],
    }));
  },
};
