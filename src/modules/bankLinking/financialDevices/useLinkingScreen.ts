import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppDispatch } from '@/core/store/hooks';
import { DeviceState, type FinancialDevice } from '@/domain/financialDevices/endpoints';
import {
  goBackToSheet,
  justLinkedNewDevice,
} from '@/domain/financialDevices/financialDevicesSlice';

/** However the screen is left, a customer who came from the picker finds it open again. */
export function useReturnToPicker(openedFromSheet = false) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!openedFromSheet) return;
    return navigation.addListener('beforeRemove', () => {
      dispatch(goBackToSheet());
    });
  }, [navigation, dispatch, openedFromSheet]);
}

/** The two ends of a screen that adds or checks an account. */
export function useLinkingScreen(openedFromSheet = false) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  useReturnToPicker(openedFromSheet);

  /** Does nothing once the customer has closed the screen. */
  const leave = () => {
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };

  function finish(device: FinancialDevice) {
    if (openedFromSheet && device.state === DeviceState.Active && navigation.isFocused()) {
      dispatch(justLinkedNewDevice(device));
    }
    leave();
  }

  function finishAtBank(device: FinancialDevice) {
    void track('plaid: linked account added event', {
      status: device.state,
      configured_by_financial_device: true,
    });
    finish(device);
  }

  return { leave, finish, finishAtBank };
}
