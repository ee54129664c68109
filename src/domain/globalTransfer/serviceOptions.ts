import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const LABELS = new Map([
  ['WILL_CALL', 'globalTransferCashPickupServiceOptionLabel'],
  ['WILLCALL_TO', 'globalTransferCashPickupServiceOptionLabel'],
  ['BANK_DEPOSIT', 'globalTransferBankDepositServiceOptionLabel'],
  ['DIRECT_TO_ACCT', 'globalTransferMobileWalletDepositServiceOptionLabel'],
  ['HOME_DELIVERY', 'globalTransferHomeDeliveryServiceOptionLabel'],
]);

export const isCashPickupGlobalTransfer = (code: string): boolean =>
  code === 'WILL_CALL' || code === 'WILLCALL_TO';

export function makeReadableServiceOptionLabel(code: string): string | undefined {
  const key = LABELS.get(code);
  return key && templateTs1(key);
}
