import { HALDEN_FINANCIAL_DEVICES_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  FINANCIAL_DEVICES_BASE_URL,
  type FinancialDevicesArgs,
  type FinancialDevicesReply,
} from './endpoints';

const devices = `/${FINANCIAL_DEVICES_BASE_URL}/devices`;

export const financialDevicesApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getFinancialDevices: build.query<FinancialDevicesReply, FinancialDevicesArgs>({
      query: ({ user_id, device_type }) => ({
        url: devices,
        params: { user_id, device_type: device_type.join() },
      }),
      providesTags: [{ type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' }],
      extraOptions: { showErrorModal: false },
    }),
    deleteFinancialDevice: build.mutation<void, { financial_device_id: string }>({
      query: ({ financial_device_id }) => ({
        url: `${devices}/${encodeURIComponent(financial_device_id)}`,
        method: 'DELETE',
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetFinancialDevicesQuery } = financialDevicesApi;
