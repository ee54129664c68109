import { LinkedAccountStatus } from '@/domain/banking/endpoints/linkedAccountTypes';
import { isLinkedAccount } from './accountKinds';
import type { DebitCardTransferAccount, LinkedTransferAccount } from './TransferAccount';

export const LinkedAccountsStatus = {
  None: 'None',
  /** There are some, but none that works. */
  Unhealthy: 'Unhealthy',
  One: 'One',
  Multiple: 'Multiple',
} as const;
export type LinkedAccountsStatus = keyof typeof LinkedAccountsStatus;

const isHealthy = (account: LinkedTransferAccount | DebitCardTransferAccount): boolean =>
  isLinkedAccount(account)
    ? account.account.status === LinkedAccountStatus.Active
    : account.account.device_status.status === 'AVAILABLE';

export function getLinkedAccountsStatus(
  accounts: (LinkedTransferAccount | DebitCardTransferAccount)[],
): LinkedAccountsStatus {
  if (accounts.length === 0) return LinkedAccountsStatus.None;
  if (!accounts.some(isHealthy)) return LinkedAccountsStatus.Unhealthy;
  return accounts.length === 1 ? LinkedAccountsStatus.One : LinkedAccountsStatus.Multiple;
}
