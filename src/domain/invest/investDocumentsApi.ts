import { INVEST_HALDEN_BASE_URL } from '@/core/api/constants/haldenConstants';
import { INVEST_STATEMENTS_CACHE_TAG } from '@/core/api/constants/haldenInvestTags';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { Statement, TaxDocument } from '@/domain/documents/endpoints';
import { INVEST_DOCUMENT_PATHS } from './endpoints';

type Account = { account_id: string };

const request =
  (path: string) =>
  ({ account_id }: Account) =>
    `/${INVEST_HALDEN_BASE_URL}${path.replace(':accountId', encodeURIComponent(account_id))}`;

const common = {
  providesTags: [INVEST_STATEMENTS_CACHE_TAG],
  extraOptions: { showErrorModal: true, errorModalProduct: 'Invest' },
} as const;

const investDocumentsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getInvestStatements: build.query<Statement[], Account>({
      query: request(INVEST_DOCUMENT_PATHS.STATEMENTS),
      ...common,
    }),
    getInvestTaxDocuments: build.query<TaxDocument[], Account>({
      query: request(INVEST_DOCUMENT_PATHS.TAX_DOCUMENTS),
      ...common,
    }),
  }),
});

export const { useGetInvestStatementsQuery, useGetInvestTaxDocumentsQuery } = investDocumentsApi;
