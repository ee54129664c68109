/*
 * Offers one way to pay, whichever wallet the phone has. getMobilePayParams builds the request for
 * the platform, and useMobilePay passes it to the matching wallet hook and tags the returned token
 * with the wallet's name. Both wallet hooks rest on useDeviceWallet, which holds their state and
 * catches their failures. Without params, or with params of the other wallet, the result is a
 * plain no.
 */
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { config } from '@/core/settings/config';
import type { MobilePayPaymentData } from '@/domain/banking/commands/bankingCommands';
import { canMakeApplePayPayments, startApplePay } from '@/platform/deviceWallet/applePay';
import { canMakeGooglePayPayments, requestPayment } from '@/platform/deviceWallet/googlePay';
import type { WalletPayment } from '@/platform/deviceWallet/walletPayment';
import { isAndroid, isIOS } from '@/platform/os';
import { type DeviceWallet, useDeviceWallet } from './useDeviceWallet';

/** Amounts are dollars; the label names who is paid. */
export type ApplePayParams = { type: 'ApplePayParams'; amount: number; label: string };

/**
 * The amount is text here: 25 becomes "25" and 12.5 becomes "12.5", with no zeros added.
 */
export type GooglePayParams = { type: 'GooglePayParams'; amount: string };

type MobilePayParams = ApplePayParams | GooglePayParams;

/**
 * payWithMobilePay is missing when no wallet fits, so callers have to call it optionally.
 */
type MobilePay = {
  userCanPayWithMobilePay: boolean;
  /** Gives nothing when the payment didn't happen; `error` then says why. */
  payWithMobilePay?: () => Promise<MobilePayPaymentData | undefined>;
  error?: string;
};

/** Pays with whichever wallet this phone has. */
export function useMobilePay(params?: MobilePayParams): MobilePay {
  // Both hooks run on every platform, since hooks can't be called conditionally. The one that
  // doesn't belong here never asks its wallet.
  const apple = useApplePay();
  const google = useGooglePay();
  // The type check also narrows params, so each wallet gets only its own kind of request. An
  // undefined capability, meaning not answered yet, is reported as false.
  if (isIOS() && params?.type === 'ApplePayParams') {
    return {
      userCanPayWithMobilePay: apple.userCanPayWithApplePay === true,
      payWithMobilePay: () => apple.payWithApplePay(params).then(from('APPLE_PAY')),
      error: apple.error,
    };
  }
  if (isAndroid() && params?.type === 'GooglePayParams') {
    return {
      userCanPayWithMobilePay: google.userCanPayWithGooglePay === true,
      payWithMobilePay: () => google.payWithGooglePay(params).then(from('GOOGLE_PAY')),
      error: google.error,
    };
  }
  return { userCanPayWithMobilePay: false };
}

/** What this phone's wallet is asked for; nothing where there is none. */
export function getMobilePayParams(payment: {
  transferAmount: number;
  label: string;
}): MobilePayParams | undefined {
  const { transferAmount: amount, label } = payment;
  if (isIOS()) return { type: 'ApplePayParams', amount, label };
  return isAndroid() ? { type: 'GooglePayParams', amount: String(amount) } : undefined;
}

/**
 * Takes the wallet first and the payment later, so that it fits into then(). A payment that didn't
 * happen stays undefined and gets no wallet name.
 */
const from = (wallet: MobilePayPaymentData['wallet']) => (payment?: WalletPayment) =>
  payment && { wallet, token: payment.token };

const applePay: DeviceWallet<ApplePayParams> = {
  name: 'Apple Pay',
  feature: 'DEBIT_AFT_APPLE_PAY',
  logger: new EnhancedLogger({ namespace: 'Apple Pay', teamTag: 'MONEY' }),
  isOnThisPlatform: isIOS,
  // The merchant id is read when the check runs, so a change of config after loading still counts.
  canPay: (standInAddress) => canMakeApplePayPayments(config.APPLE_MERCHANT_ID, standInAddress),
  pay: ({ amount, label }, standInAddress) => startApplePay(amount, label, standInAddress),
  payFailure: 'Unable to start Apple Pay',
};

export function useApplePay() {
  const { canPay, pay, ...state } = useDeviceWallet(applePay);
  return { userCanPayWithApplePay: canPay, payWithApplePay: pay, ...state };
}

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
