import type { BankingPocket } from '@/domain/banking/endpoints/pocketTypes';
import { PocketTransferAccount } from './TransferAccount';

export const filterUndefinedPockets = <Pocket>(pockets: (Pocket | undefined)[]): Pocket[] =>
  pockets.filter((pocket) => pocket !== undefined);

/** Leaves out pockets that the customer doesn't have. */
export const toPocketAccounts = (pockets: (BankingPocket | undefined)[]): PocketTransferAccount[] =>
  filterUndefinedPockets(pockets).map((pocket) => new PocketTransferAccount(pocket));

/** The account that was asked for, else that of the pocket to fall back on. */
export function getTransferAccountOrFallback({
  pocketId,
  transferAccounts,
  fallbackPocket,
}: {
  pocketId?: string;
  transferAccounts: PocketTransferAccount[];
  fallbackPocket?: BankingPocket;
}): PocketTransferAccount | undefined {
  const account = transferAccounts.find(({ id }) => id === pocketId);
  return account ?? toPocketAccounts([fallbackPocket])[0];
}
