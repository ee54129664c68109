import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CRYPTO_ORDERS_TAG,
  HALDEN_CRYPTO_PORTFOLIO_TAG,
} from '@/core/api/constants/haldenConstants';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import type { PaymentKind } from './PaymentKind';

type Where = { cryptoId: string; symbol: string; isSell: boolean };

/**
 * Coins that are bought or sold. What a sale brings is only known once it is made, so the amount doesn't
 * tell one from another.
 */
export const amongCryptoOrders: PaymentKind<Where> = {
  toldAt: 'crypto',
  touches: [
    HALDEN_CRYPTO_ORDERS_TAG,
    HALDEN_CRYPTO_PORTFOLIO_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ],
  async read({ dispatch }, { cryptoId, symbol, isSell }, options) {
    const { initiate } = cryptoOrdersApi.endpoints.getCryptoOrders;
    const { orders = [] } = await dispatch(initiate({ crypto_id: cryptoId }, options)).unwrap();
    return orders
      .filter(({ source, destination }) => (isSell ? source : destination).currency === symbol)
      .map(({ quote_id, created_at }) => ({ id: quote_id, madeAt: Date.parse(created_at) }));
  },
};
