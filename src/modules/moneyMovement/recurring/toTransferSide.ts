import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';

export type TransferSide = { name: string; account?: TransferAccount };

/** An account that is gone keeps the name it had. */
export const toTransferSide = (account?: TransferAccount, formerName = ''): TransferSide => ({
  account,
  name: getAccountDisplayName(account) || account?.name || formerName,
});
