import { BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { VantuToVantuStatusReply } from './endpoints';

export type StatusArgs = { userId: string; vantuToVantuId: string };

export const vantuToVantuApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getVantuToVantuStatus: build.query<VantuToVantuStatusReply, StatusArgs>({
      query: ({ userId, vantuToVantuId }) => ({
        url: `/${BANKING_BASE_URL}/vantu-to-vantu/${encodeURIComponent(vantuToVantuId)}/status`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetVantuToVantuStatusQuery } = vantuToVantuApi;
