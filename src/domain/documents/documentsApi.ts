import { BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { STATEMENTS_PATH, type Statement, TAX_DOCUMENTS_PATH, type TaxDocument } from './endpoints';

const documentsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingStatements: build.query<Statement[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${STATEMENTS_PATH}`,
        params: { user_id: userId },
      }),
    }),
    getTaxDocuments: build.query<TaxDocument[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${TAX_DOCUMENTS_PATH}`,
        params: { user_id: userId },
      }),
    }),
  }),
});

export const { useGetBankingStatementsQuery, useGetTaxDocumentsQuery } = documentsApi;
