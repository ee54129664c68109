import { HALDEN_FINANCIAL_DEVICES_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  type AddManualDeviceArgs,
  type AddPlaidDeviceArgs,
  FINANCIAL_DEVICES_BASE_URL,
  type FinancialDeviceReply,
  type FinancialDevicesArgs,
  type FinancialDevicesReply,
  type PlaidTokenArgs,
  type PlaidTokenReply,
} from './endpoints';

const devices = `/${FINANCIAL_DEVICES_BASE_URL}/devices`;
const deviceOf = (id: string) => `${devices}/${encodeURIComponent(id)}`;

const LIST = { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' } as const;

/** After a refusal nothing has changed. */
const listIfDone = (_reply: unknown, error: unknown) => (error ? [] : [LIST]);

export const financialDevicesApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getFinancialDevices: build.query<FinancialDevicesReply, FinancialDevicesArgs>({
      query: ({ user_id, device_type, pocket, manual_external, plaid }) => ({
        url: devices,
        params: {
          user_id,
          device_type: device_type.join(),
          pocket_is_default: pocket?.pocket_is_default,
          manual_external_state: manual_external?.state.join(),
          plaid_state: plaid?.state.join(),
        },
      }),
      providesTags: [LIST],
      extraOptions: { showErrorModal: false },
    }),
    getFinancialDeviceById: build.query<FinancialDeviceReply, { financial_device_id: string }>({
      query: ({ financial_device_id }) => deviceOf(financial_device_id),
      providesTags: [LIST],
      extraOptions: { showErrorModal: false },
    }),
    getPlaidToken: build.query<PlaidTokenReply, PlaidTokenArgs>({
      query: (params) => ({ url: `${devices}/plaid/link-token`, params }),
      // A token opens one session.
      keepUnusedDataFor: 0,
    }),
    addBankAccountDevicePlaid: build.mutation<FinancialDevicesReply, AddPlaidDeviceArgs>({
      query: (body) => ({ url: `${devices}/plaid`, method: 'POST', body }),
      invalidatesTags: listIfDone,
    }),
    verifyBankAccountDevicePlaid: build.mutation<
      FinancialDeviceReply,
      { financial_device_id: string }
    >({
      query: ({ financial_device_id }) => ({
        url: `${deviceOf(financial_device_id)}/verify`,
        method: 'POST',
      }),
      invalidatesTags: listIfDone,
    }),
    addBankAccountDeviceManually: build.mutation<FinancialDevicesReply, AddManualDeviceArgs>({
      query: (body) => ({ url: `${devices}/manual`, method: 'POST', body }),
      invalidatesTags: listIfDone,
      extraOptions: { showErrorModal: false },
    }),
    deleteFinancialDevice: build.mutation<void, { financial_device_id: string }>({
      query: ({ financial_device_id }) => ({
        url: deviceOf(financial_device_id),
        method: 'DELETE',
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useGetFinancialDevicesQuery,
  useGetFinancialDeviceByIdQuery,
  useGetPlaidTokenQuery,
  useAddBankAccountDevicePlaidMutation,
  useVerifyBankAccountDevicePlaidMutation,
  useAddBankAccountDeviceManuallyMutation,
} = financialDevicesApi;
