import { getAccountDisplayName } from '@/modules/banking/texts/accountTexts';
import type { TransferAccount } from '@/modules/banking/transferAccounts/TransferAccount';

export type TransferSide = { name: string; account?: TransferAccount };

/** An account that is gone keeps the name it had. */
export const toTransferSide = (account?: TransferAccount, formerName = ''): TransferSide => ({
  account,
  name: getAccountDisplayName(account) || account?.name || formerName,
});
