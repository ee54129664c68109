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
      providesTags: [HALDEN_CRYPTO_PORTFOLIO_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetCryptoPortfolioQuery } = cryptoApi;
