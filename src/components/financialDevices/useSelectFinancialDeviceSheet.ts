import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import {
  configureModule,
  openedSheet,
  selectJustLinkedDevice,
  selectShouldOpenFinancialDeviceSheet,
} from '@/domain/financialDevices/financialDevicesSlice';
import { useFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import type { FinancialDeviceSheetHandle } from './SelectFinancialDeviceSheet';

type Options = {
  initialSelectedDevice?: string | FinancialDevice;
  productConfiguration?: 'CreditCard';
};

/**
 * For a screen with the picker in a sheet. The sheet opens again by itself when the customer comes
 * back from linking an account.
 */
export function useSelectFinancialDeviceSheet(options: Options = {}) {
  const dispatch = useAppDispatch();
  const financialDeviceSheetRef = useRef<FinancialDeviceSheetHandle>(null);
  const [selectedDevice, setSelectedDevice] = useFollowedDevice(options.initialSelectedDevice);
  const justLinkedDevice = useAppSelector(selectJustLinkedDevice);
  const shouldOpen = useAppSelector(selectShouldOpenFinancialDeviceSheet);
  const isFocused = useIsFocused();
  const hasBadNews = useAppSelector(selectErrorModal()).isVisible;

  const presentFinancialDeviceSheet = () => {
    dispatch(configureModule(options.productConfiguration));
    financialDeviceSheetRef.current?.present(justLinkedDevice ?? selectedDevice);
  };

  const openAgain = useEffectEvent(() => {
    presentFinancialDeviceSheet();
    dispatch(openedSheet());
  });
  useEffect(() => {
    // The sheet would cover what the customer is told of a failure.
    if (shouldOpen && isFocused && !hasBadNews) openAgain();
  }, [shouldOpen, isFocused, hasBadNews]);

  return {
    selectedDevice,
    setSelectedDevice,
    financialDeviceSheetRef,
    presentFinancialDeviceSheet,
    closeFinancialDeviceSheet: () => financialDeviceSheetRef.current?.close(),
  };
}

/** The device given, until the customer chooses another one. */
function useFollowedDevice(idOrDevice?: string | FinancialDevice) {
  const { data } = useFinancialDevice(idOrDevice);
  const [followedId, setFollowedId] = useState<string>();
  const [device, setDevice] = useState<FinancialDevice>();
  if (data && data.financial_device_id !== followedId) {
    setFollowedId(data.financial_device_id);
    setDevice(data);
  }
  return [device, setDevice] as const;
}
