import type { MobilePayPaymentData } from '@/domain/banking/commands/bankingCommands';
import type { WalletPayment } from '@/platform/deviceWallet/WalletPayment';
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import type { MobilePayParams } from './getMobilePayParams';
import { useApplePay } from './useApplePay';
import { useGooglePay } from './useGooglePay';

type MobilePay = {
  userCanPayWithMobilePay: boolean;
  /** Gives nothing when the payment didn't happen; `error` then says why. */
  payWithMobilePay?: () => Promise<MobilePayPaymentData | undefined>;
  error?: string;
};

const from = (wallet: MobilePayPaymentData['wallet']) => (payment?: WalletPayment) =>
  payment && { wallet, token: payment.token };

/** Pays with whichever wallet this phone has. */
export function useMobilePay(params?: MobilePayParams): MobilePay {
  const apple = useApplePay();
  const google = useGooglePay();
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
