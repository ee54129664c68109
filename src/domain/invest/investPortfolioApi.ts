import { INVEST_HALDEN_BASE_URL } from '@/core/api/constants/haldenConstants';
import { INVEST_PORTFOLIO_CACHE_TAG } from '@/core/api/constants/haldenInvestTags';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { INVEST_PORTFOLIO_PATH, type InvestPortfolioData } from './endpoints';

type PortfolioArgs = { account_id: string; symbols?: string[]; instrument_ids?: string[] };

export const investPortfolioApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getInvestUserPortfolio: build.query<InvestPortfolioData, PortfolioArgs>({
      query: ({ account_id, ...params }) => ({
        url: `/${INVEST_HALDEN_BASE_URL}${INVEST_PORTFOLIO_PATH.replace(':accountId', encodeURIComponent(account_id))}`,
        params,
      }),
      providesTags: [INVEST_PORTFOLIO_CACHE_TAG],
      extraOptions: { showErrorModal: true, errorModalProduct: 'Invest' },
    }),
  }),
});

export const { useGetInvestUserPortfolioQuery } = investPortfolioApi;
