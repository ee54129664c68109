import { HALDEN_CRYPTO_PORTFOLIO_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { CRYPTO_BASE_URL, CRYPTO_PATHS, type CryptoPortfolio } from './endpoints';

/** With a `period` such as "1d", the reply holds the history of it. */
export type CryptoPortfolioArgs = { crypto_id: string; period?: string };

export const cryptoApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCryptoPortfolio: build.query<CryptoPortfolio, CryptoPortfolioArgs>({
      query: ({ crypto_id, period }) => ({
        url: `/${CRYPTO_BASE_URL}${CRYPTO_PATHS.PORTFOLIO.replace(':cryptoId', encodeURIComponent(crypto_id))}`,
        params: { period },
      }),
      transformResponse: ({ currency_data = [], ...reply }: Partial<CryptoPortfolio>) => ({
        // Where the total is missing, it is what the coins are worth together.
        usd_value: currency_data.reduce((sum, { usd_value = 0 }) => sum + usd_value, 0),
        historical_balances: [],
        currency_data,
        ...reply,
      }),
      providesTags: [HALDEN_CRYPTO_PORTFOLIO_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetCryptoPortfolioQuery } = cryptoApi;
