/*
 * Narrows the cached wallet devices step by step: all devices, then debit cards that can pay, then
 * those with given statuses, then whether any are left. Each selector takes the query's arguments
 * and builds on an earlier one, so a change to the card filter reaches all those after it. Reading
 * them starts no request.
 */
import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/store/emptyArray';
import type { RootState } from '@/core/store/rootReducer';
import { sharedSelector } from '@/core/store/sharedSelector';
import {
  bankingWalletDevicesApi,
  type WalletDevicesArgs,
} from '../endpoints/bankingWalletDevicesApi';
import type { WalletDevice } from '../endpoints/walletDeviceTypes';

type Status = WalletDevice['device_status']['status'];

export const selectBankingWalletDevicesSources = sharedSelector((args: WalletDevicesArgs) => {
  const select = bankingWalletDevicesApi.endpoints.getBankingWalletDevicesSources.select(args);
  // Before there is data, the shared empty array keeps the same reference, so the selectors built
  // on it needn't compute again.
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

/**
 * The statuses are fixed when the selector is made; the query's arguments come later, with each
 * use.
 */
const makeSelectByStatus = (...statuses: Status[]) =>
  sharedSelector((args: WalletDevicesArgs) =>
    createSelector([selectAllDebitCardWalletDevices(args)], (devices) =>
      devices.filter(({ device_status }) => statuses.includes(device_status.status)),
    ),
  );

export const selectAllAvailableDebitCardWalletDevices = makeSelectByStatus('AVAILABLE');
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
 * An unavailable card counts here, but a customer whose only card is updating gets false.
 */
export const selectHasActiveWalletDevices = sharedSelector((args: WalletDevicesArgs) =>
  createSelector(
    [selectAllAvailableAndUnavailableDebitCardWalletDevices(args)],
    (devices) => devices.length > 0,
  ),
);
