import {
  BANKING_BASE_URL,
  BANKING_DOCUMENTS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import { STATEMENTS_PATH, type Statement, TAX_DOCUMENTS_PATH, type TaxDocument } from './endpoints';

const bankingStatementsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingStatements: build.query<Statement[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${STATEMENTS_PATH}`,
        params: { user_id: userId },
      }),
      transformResponse: toList,
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_DOCUMENTS_CACHE_TAG],
    }),
  }),
});

export const { useGetBankingStatementsQuery } = bankingStatementsApi;

const bankingTaxDocumentsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getTaxDocuments: build.query<TaxDocument[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${TAX_DOCUMENTS_PATH}`,
        params: { user_id: userId },
      }),
      transformResponse: toList,
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_DOCUMENTS_CACHE_TAG],
    }),
  }),
});

export const { useGetTaxDocumentsQuery } = bankingTaxDocumentsApi;
