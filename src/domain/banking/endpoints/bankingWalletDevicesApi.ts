/*
 * Adds two queries for saved cards to the shared `vantuApi`: a customer's list and a single card
 * by its id. Only the list provides the cache tag, so invalidating that tag leaves the single card
 * as it was, and its caller must poll or refetch to see a new `device_status`.
 */
import {
  BANKING_BASE_URL,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { WalletDevice } from './walletDeviceTypes';

/** "false" leaves out cards that were entered for one payment only. */
export type WalletDevicesArgs = { userId: string; oneTimeUse: 'true' | 'false' };

export const bankingWalletDevicesApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingWalletDevicesSources: build.query<WalletDevice[], WalletDevicesArgs>({
      // Each `oneTimeUse` value has a cache entry of its own.
      query: ({ userId, oneTimeUse }) => ({
        url: `/${BANKING_BASE_URL}/wallet-devices/sources`,
        params: { user_id: userId, one_time_use: oneTimeUse },
      }),
      providesTags: [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG],
    }),
    getBankingWalletDevice: build.query<WalletDevice, { deviceId: string }>({
      query: ({ deviceId }) =>
        `/${BANKING_BASE_URL}/wallet-devices/${encodeURIComponent(deviceId)}`,
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetBankingWalletDevicesSourcesQuery, useGetBankingWalletDeviceQuery } =
  bankingWalletDevicesApi;
