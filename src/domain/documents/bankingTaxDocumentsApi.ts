import { BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { TAX_DOCUMENTS_PATH, type TaxDocument } from './endpoints';

const bankingTaxDocumentsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getTaxDocuments: build.query<TaxDocument[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${TAX_DOCUMENTS_PATH}`,
        params: { user_id: userId },
      }),
    }),
  }),
});

export const { useGetTaxDocumentsQuery } = bankingTaxDocumentsApi;
