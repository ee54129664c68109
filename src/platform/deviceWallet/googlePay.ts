import { NativeModules } from 'react-native';
import { isAndroid } from '@/platform/os';
import { playWallet, type WalletPayment } from './walletPayment';

type GooglePayModule = {
  canMakeGooglePayPayments(): Promise<boolean>;
  requestPayment(amount: string): Promise<WalletPayment>;
};

/** Only some builds have it. */
const findModule = (): GooglePayModule | undefined => NativeModules.GooglePayModule;

export async function canMakeGooglePayPayments(standInAddress?: string): Promise<boolean> {
  if (!isAndroid()) return false;
  return findModule()?.canMakeGooglePayPayments() ?? standInAddress !== undefined;
}

/** Rejects when the payment didn't happen. */
export const requestPayment = ({ amount }: { amount: string }, standInAddress?: string) =>
  findModule()?.requestPayment(amount) ??
  playWallet({ amount, label: 'Google Pay' }, standInAddress);
