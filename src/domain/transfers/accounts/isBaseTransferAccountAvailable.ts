/*
 * Judges an account by its kind: a pocket by its balance, a linked account or a card by its
 * status.
 */
import { LinkedAccountStatus } from '@/domain/banking/endpoints/linkedAccountTypes';
import type { TransferAccount } from './TransferAccount';

/**
 * Each demand counts for one kind of account and is ignored for the others.
 */
type Demands = { minBalance?: number; linkedAccountStatus?: string; walletDeviceStatus?: string };

/** Whether money can be taken from the account, as far as its record tells. */
export function isBaseTransferAccountAvailable(
  base: TransferAccount,
  {
    minBalance = 0,
    linkedAccountStatus = LinkedAccountStatus.Active,
    walletDeviceStatus = 'AVAILABLE',
  }: Demands = {},
): boolean {
  // With the default of 0, an empty pocket passes and an overdrawn one doesn't.
  if (base.isPocketAccount) return base.account.available_balance >= minBalance;
  if (base.isLinkedAccount) return base.account.status === linkedAccountStatus;
  return (
    'device_status' in base.account && base.account.device_status.status === walletDeviceStatus
  );
}
