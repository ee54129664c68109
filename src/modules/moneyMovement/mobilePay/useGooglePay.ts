import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { canMakeGooglePayPayments, requestPayment } from '@/platform/deviceWallet/googlePay';
import { isAndroid } from '@/platform/os/isAndroid';
import type { GooglePayParams } from './getMobilePayParams';
import { type DeviceWallet, useDeviceWallet } from './useDeviceWallet';

const googlePay: DeviceWallet<GooglePayParams> = {
  name: 'Google Pay',
  feature: 'DEBIT_AFT_GOOGLE_PAY',
  logger: new EnhancedLogger({ namespace: 'Google Pay', teamTag: 'MONEY' }),
  isOnThisPlatform: isAndroid,
  canPay: canMakeGooglePayPayments,
  pay: requestPayment,
  payFailure: 'Unable to pay with Google Pay',
};

export function useGooglePay() {
  const { canPay, pay, ...state } = useDeviceWallet(googlePay);
  return { userCanPayWithGooglePay: canPay, payWithGooglePay: pay, ...state };
}
