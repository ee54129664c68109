import { NativeModules } from 'react-native';
import { playWallet, type WalletPayment } from './walletPayment';

type ApplePayModule = {
  canMakeApplePayPayments(merchantId: string): Promise<boolean>;
  startApplePay(amount: number, label: string): Promise<WalletPayment>;
};

/** Only some builds have it. */
const findModule = (): ApplePayModule | undefined => NativeModules.ApplePayModule;

/** A stand-in that plays the wallet pays anybody, also a build that names no merchant. */
export async function canMakeApplePayPayments(merchantId: string, standInAddress?: string) {
  const module = findModule();
  if (!module) return standInAddress !== undefined;
  return merchantId !== '' && module.canMakeApplePayPayments(merchantId);
}

/** Rejects when the payment didn't happen. */
export const startApplePay = (amount: number, label: string, standInAddress?: string) =>
  findModule()?.startApplePay(amount, label) ??
  playWallet({ amount: String(amount), label }, standInAddress);
