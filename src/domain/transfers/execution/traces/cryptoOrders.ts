import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CRYPTO_ORDERS_TAG,
  HALDEN_CRYPTO_PORTFOLIO_TAG,
} from '@/core/api/constants/haldenConstants';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type { PaymentKind, Progress } from './PaymentKind';

type Where = {
  cryptoId: string;
  symbol: string;
  isSell: boolean;
  /** The first of several buys. */
  isRepeated?: boolean;
};

const PROGRESS: Partial<Record<string, Progress>> = {
  IN_PROGRESS: 'waiting',
  CANCELED: 'canceled',
};

/** Coins that are bought or sold, each under the quote that its customer has agreed to. */
export const amongCryptoOrders: PaymentKind<Where> = {
  toldAt: 'crypto',
  touches: [
    HALDEN_CRYPTO_ORDERS_TAG,
    HALDEN_CRYPTO_PORTFOLIO_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ],
  isListedByKey: true,
  async read({ dispatch }, { cryptoId }, options) {
    const { initiate } = cryptoOrdersApi.endpoints.getCryptoOrders;
    const { orders = [] } = await dispatch(initiate({ crypto_id: cryptoId }, options)).unwrap();
    return orders.map(({ quote_id, status }) => ({ id: quote_id, progress: PROGRESS[status] }));
  },
};
