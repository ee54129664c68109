/*
 * Reads a customer's wallet devices and narrows the cached list down to the debit cards that
 * screens need. The selectors build on one another: the list from the cache, then the debit cards
 * verified by CHECKOUT, then those in certain statuses, and last whether there are any. They send
 * no request themselves, so a component has to run the list query too. Both must get the same
 * userId and oneTimeUse, as these pick the cache entry.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  BANKING_BASE_URL,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import type { WalletDevice } from './endpoints';

/** "false" leaves out cards that were entered for one payment only. */
export type WalletDevicesArgs = { userId: string; oneTimeUse: 'true' | 'false' };

/**
 * The path of one device, with its id encoded so that it stays a single segment.
 */
export const deviceOf = (deviceId: string) =>
  `/${BANKING_BASE_URL}/wallet-devices/${encodeURIComponent(deviceId)}`;

/** Texts name a card by its digits, which its bank may keep to itself. */
const withDigits = (device: WalletDevice): WalletDevice => ({
  ...device,
  info: { last4: '••••', ...device.info },
});

export const bankingWalletDevicesApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingWalletDevicesSources: build.query<WalletDevice[], WalletDevicesArgs>({
      query: ({ userId, oneTimeUse }) => ({
        url: `/${BANKING_BASE_URL}/wallet-devices/sources`,
        params: { user_id: userId, one_time_use: oneTimeUse },
      }),
      // Digits in the reply win over the dots, because the device's own info is spread after them.
      transformResponse: (devices: WalletDevice[] | null) => toList(devices).map(withDigits),
      providesTags: [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getBankingWalletDevice: build.query<WalletDevice, { deviceId: string }>({
      query: ({ deviceId }) => deviceOf(deviceId),
      transformResponse: withDigits,
      providesTags: [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetBankingWalletDevicesSourcesQuery, useGetBankingWalletDeviceQuery } =
  bankingWalletDevicesApi;

/**
 * Gives an empty list while the query hasn't run, is loading or has failed without earlier data.
 * It is the same array each time, so selectors built on this one see no change and needn't compute
 * again.
 */
export const selectBankingWalletDevicesSources = sharedSelector((args: WalletDevicesArgs) => {
  const select = bankingWalletDevicesApi.endpoints.getBankingWalletDevicesSources.select(args);
  return (state: RootState): WalletDevice[] => select(state).data ?? EMPTY_ARRAY;
});

/** Cards that went through the checkout risk service; no others can pay. */
export const selectAllDebitCardWalletDevices = sharedSelector((args: WalletDevicesArgs) =>
  createSelector([selectBankingWalletDevicesSources(args)], (devices) =>
    devices.filter(
      ({ device_type, info }) => device_type === 'DEBIT' && info.verifier === 'CHECKOUT',
    ),
  ),
);

type Status = WalletDevice['device_status']['status'];

/**
 * Makes a selector for devices in one of the given statuses. It starts from the CHECKOUT debit
 * cards, so a device of another type or verifier stays out whatever its status.
 */
const makeSelectByStatus = (...statuses: Status[]) =>
  sharedSelector((args: WalletDevicesArgs) =>
    createSelector([selectAllDebitCardWalletDevices(args)], (devices) =>
      devices.filter(({ device_status }) => statuses.includes(device_status.status)),
    ),
  );

export const selectAllAvailableDebitCardWalletDevices = makeSelectByStatus('AVAILABLE');
/**
 * A card that is UPDATING is missing here, but counts among the saved ones below.
 */
export const selectAllAvailableAndUnavailableDebitCardWalletDevices = makeSelectByStatus(
  'AVAILABLE',
  'UNAVAILABLE',
);
/** Those that the customer hasn't removed. */
export const selectAllSavedDebitCardWalletDevices = makeSelectByStatus(
  'AVAILABLE',
  'UNAVAILABLE',
  'UPDATING',
);

/**
 * True even if the one card there is UNAVAILABLE. False can also mean that the list hasn't loaded
 * yet, so it doesn't prove that the customer has no card.
 */
export const selectHasActiveWalletDevices = sharedSelector((args: WalletDevicesArgs) =>
  createSelector(
    [selectAllAvailableAndUnavailableDebitCardWalletDevices(args)],
    (devices) => devices.length > 0,
  ),
);
