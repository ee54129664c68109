import {
  HALDEN_MARKET_DATA_TAG,
  MARKET_DATA_BASE_URL,
  MARKET_DATA_BASE_VERSION,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import {
  type ChartRange,
  MARKET_DATA_PATHS,
  type MarketDataCarousel,
  type MarketDataPrices,
  type MarketType,
} from './endpoints';

const BASE = `/${MARKET_DATA_BASE_URL}/${MARKET_DATA_BASE_VERSION}`;

type AssetArgs = { type: MarketType; symbol: string };

const urlOf = (path: string, { type }: AssetArgs) => `${BASE}${path.replace(':type', type)}`;

/** Prices come again with the next poll, and pages leave out what isn't there. */
const extraOptions = { showErrorModal: false };

const toPrices = fillIn<MarketDataPrices>({ prices: [] });

export const marketDataApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getMarketDataLatestPrices: build.query<MarketDataPrices, AssetArgs>({
      query: (asset) => ({
        url: urlOf(MARKET_DATA_PATHS.LATEST_PRICES, asset),
        params: { symbols: asset.symbol },
      }),
      transformResponse: toPrices,
      providesTags: [HALDEN_MARKET_DATA_TAG],
      extraOptions,
    }),

    getMarketDataHistoricalPrices: build.query<
      MarketDataPrices,
      AssetArgs & { period: ChartRange }
    >({
      query: ({ period, ...asset }) => ({
        url: urlOf(MARKET_DATA_PATHS.HISTORICAL_PRICES, asset),
        params: { symbols: asset.symbol, period },
      }),
      transformResponse: toPrices,
      extraOptions,
      providesTags: [HALDEN_MARKET_DATA_TAG],
    }),

    /** The price with what is known and written about the asset. */
    getMarketDataAllPrices: build.query<MarketDataPrices, AssetArgs>({
      query: (asset) => ({
        url: urlOf(MARKET_DATA_PATHS.ALL_PRICES, asset),
        params: { symbols: asset.symbol },
      }),
      transformResponse: toPrices,
      extraOptions,
      providesTags: [HALDEN_MARKET_DATA_TAG],
    }),

    getMarketDataCarousel: build.query<MarketDataCarousel, { period: ChartRange }>({
      query: (params) => ({ url: `${BASE}${MARKET_DATA_PATHS.CAROUSEL}`, params }),
      extraOptions,
      providesTags: [HALDEN_MARKET_DATA_TAG],
    }),
  }),
});

export const {
  useGetMarketDataLatestPricesQuery,
  useGetMarketDataHistoricalPricesQuery,
  useGetMarketDataAllPricesQuery,
  useGetMarketDataCarouselQuery,
} = marketDataApi;
