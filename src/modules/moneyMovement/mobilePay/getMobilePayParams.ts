import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';

/** Amounts are dollars; the label names who is paid. */
export type ApplePayParams = { type: 'ApplePayParams'; amount: number; label: string };
export type GooglePayParams = { type: 'GooglePayParams'; amount: string };
export type MobilePayParams = ApplePayParams | GooglePayParams;

/** What this phone's wallet is asked for; nothing where there is none. */
export function getMobilePayParams(payment: {
  transferAmount: number;
  label: string;
}): MobilePayParams | undefined {
  const { transferAmount: amount, label } = payment;
  if (isIOS()) return { type: 'ApplePayParams', amount, label };
  return isAndroid() ? { type: 'GooglePayParams', amount: String(amount) } : undefined;
}
