/*
 * Describes Apple Pay to useDeviceWallet, which does the checking, paying and error keeping, and
 * returns the result under Apple Pay's own names. Loading state and error pass through unchanged.
 */
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { config } from '@/core/settings/config';
import { canMakeApplePayPayments, startApplePay } from '@/platform/deviceWallet/applePay';
import { isIOS } from '@/platform/os/isIOS';
import type { ApplePayParams } from './getMobilePayParams';
import { type DeviceWallet, useDeviceWallet } from './useDeviceWallet';

const applePay: DeviceWallet<ApplePayParams> = {
  name: 'Apple Pay',
  feature: 'DEBIT_AFT_APPLE_PAY',
  logger: new EnhancedLogger({ namespace: 'Apple Pay', teamTag: 'MONEY' }),
  isOnThisPlatform: isIOS,
  // The merchant id is read at each check, not when the module loads.
  canPay: (standInAddress) => canMakeApplePayPayments(config.APPLE_MERCHANT_ID, standInAddress),
  pay: ({ amount, label }, standInAddress) => startApplePay(amount, label, standInAddress),
  payFailure: 'Unable to start Apple Pay',
};

export function useApplePay() {
  const { canPay, pay, ...state } = useDeviceWallet(applePay);
  return { userCanPayWithApplePay: canPay, payWithApplePay: pay, ...state };
}
