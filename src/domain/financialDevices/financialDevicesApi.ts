import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  ASKED_ONCE,
  BANKING_LINKED_ACCOUNTS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { HALDEN_FINANCIAL_DEVICES_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { readBanks } from '@/domain/banking/commands/linkedAccountCommands';
import '@/domain/banking/commands/strings';
import { isBankPlaidDevicePending, isReadyToPay } from './devices';
import {
  type AddManualDeviceArgs,
  type AddPlaidDeviceArgs,
  DeviceState,
  FINANCIAL_DEVICES_BASE_URL,
  type FinancialDevice,
  type FinancialDeviceReply,
  type FinancialDevicesArgs,
  type FinancialDevicesReply,
  type PlaidTokenArgs,
  type PlaidTokenReply,
} from './endpoints';

const devices = `/${FINANCIAL_DEVICES_BASE_URL}/devices`;
const deviceOf = (id: string) => `${devices}/${encodeURIComponent(id)}`;

const LIST = { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' } as const;

/** With what each account holds. */
const SHOWN = [LIST, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const;
/** Money is moved with the same accounts. */
const ACCOUNTS = [LIST, BANKING_LINKED_ACCOUNTS_CACHE_TAG] as const;
const thing = () => templateTs1('commandThingLinkedAccounts');

async function readDevices(store: ApiStore): Promise<FinancialDevice[]> {
  const { getFinancialDevices } = financialDevicesApi.endpoints;
  const user_id = selectUserId(store.getState());
  return (await readNow(store, getFinancialDevices, { user_id, device_type: ['BANK_ACCOUNT'] }))
    .data;
}

/** Looks for an account that was added. Like the service, it tells that one alone. */
const findAdded =
  (device_subtype: FinancialDevice['device_subtype'], lastFour?: string) =>
  async (store: ApiStore, hasYes: boolean) => {
    const added = (await readDevices(store)).find(
      (device) =>
        device.device_subtype === device_subtype &&
        device.account_number_last4 === lastFour &&
        // One that was refused is listed, too.
        (hasYes || isReadyToPay(device) || isBankPlaidDevicePending(device)),
    );
    return added !== undefined && { reply: { data: [added] } };
  };

/** For whoever has a checking account, money can be moved with it once the banking service lists it as well. */
const findLinked = (lastFour: string) => async (store: ApiStore, hasYes: boolean) => {
  const isListed =
    !selectIsBankingActiveUser(store.getState()) ||
    (await readBanks(store)).some((bank) => bank.account_number_last_four === lastFour);
  return isListed && findAdded('PLAID', lastFour)(store, hasYes);
};

const withDevices = fillIn<FinancialDevicesReply>({ data: [] });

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
      transformResponse: withDevices,
      providesTags: SHOWN,
      extraOptions: { showErrorModal: false },
    }),
    getFinancialDeviceById: build.query<FinancialDeviceReply, { financial_device_id: string }>({
      query: ({ financial_device_id }) => deviceOf(financial_device_id),
      providesTags: SHOWN,
      extraOptions: { showErrorModal: false },
    }),
    getPlaidToken: build.query<PlaidTokenReply, PlaidTokenArgs>({
      query: (params) => ({ url: `${devices}/plaid/link-token`, params }),
      // A token opens one session.
      keepUnusedDataFor: 0,
      providesTags: ASKED_ONCE,
    }),
    /** The last digits are those that the customer's bank has told. */
    addBankAccountDevicePlaid: build.mutation<
      FinancialDevicesReply,
      AddPlaidDeviceArgs & { lastFour?: string }
    >({
      query: ({ lastFour, ...body }) => ({
        url: `${devices}/plaid`,
        method: 'POST',
        body,
        touches: ACCOUNTS,
        isDone: lastFour ? findLinked(lastFour) : undefined,
        thing,
      }),
      transformResponse: withDevices,
    }),
    verifyBankAccountDevicePlaid: build.mutation<
      FinancialDeviceReply,
      { financial_device_id: string }
    >({
      query: ({ financial_device_id }) => ({
        url: `${deviceOf(financial_device_id)}/verify`,
        method: 'POST',
        touches: ACCOUNTS,
        isDone: async (store) => {
          const devicesNow = await readDevices(store);
          const device = devicesNow.find((one) => one.financial_device_id === financial_device_id);
          return device?.state === DeviceState.Active && { reply: { financial_device: device } };
        },
        thing,
      }),
    }),
    addBankAccountDeviceManually: build.mutation<FinancialDevicesReply, AddManualDeviceArgs>({
      query: (body) => ({
        url: `${devices}/manual`,
        method: 'POST',
        body,
        touches: ACCOUNTS,
        isDone: findAdded('MANUAL_EXTERNAL', body.account_number.slice(-4)),
      }),
      transformResponse: withDevices,
      extraOptions: { showErrorModal: false },
    }),
    deleteFinancialDevice: build.mutation<void, { financial_device_id: string }>({
      query: ({ financial_device_id }) => ({
        url: deviceOf(financial_device_id),
        method: 'DELETE',
        touches: [...ACCOUNTS, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
        isDone: async (store) =>
          (await readDevices(store)).every(
            (one) => one.financial_device_id !== financial_device_id,
          ),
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
