import {
  HALDEN_MARKET_DATA_TAG,
  MARKET_DATA_BASE_URL,
  MARKET_DATA_BASE_VERSION,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { MARKET_DATA_PATHS, type MarketDataPrices, type MarketType } from './endpoints';

const BASE = `/${MARKET_DATA_BASE_URL}/${MARKET_DATA_BASE_VERSION}`;

export const marketDataApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getMarketDataLatestPrices: build.query<MarketDataPrices, { type: MarketType; symbol: string }>({
      query: ({ type, symbol }) => ({
        url: `${BASE}${MARKET_DATA_PATHS.LATEST_PRICES.replace(':type', type)}`,
        params: { symbols: symbol },
      }),
      providesTags: [HALDEN_MARKET_DATA_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetMarketDataLatestPricesQuery } = marketDataApi;
