import { getAccountDisplayName } from '@/modules/banking/texts/accountTexts';
import type { TransferAccount } from '@/modules/banking/transferAccounts/TransferAccount';

/** Two accounts at one bank may bear the same name. */
export const nameWithLastFour = (account?: TransferAccount): string =>
  [getAccountDisplayName(account) || account?.name, account?.accountNumberLastFour]
    .filter(Boolean)
    .join(' ');
