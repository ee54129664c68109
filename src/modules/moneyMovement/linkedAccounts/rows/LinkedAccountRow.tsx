import type { LinkedAccount } from '@/modules/banking/endpoints/linkedAccountTypes';
import { getLastFourText } from '@/modules/banking/texts/accountTexts';
import {
  isLinkedAccountInPendingStatus,
  isLinkedAccountInVerifyStatus,
} from '@/modules/banking/transferAccounts/linkedAccountRules';
import { LinkedTransferAccount } from '@/modules/banking/transferAccounts/TransferAccount';
import { BankRow } from './BankRow';
import { getAccountActionTextFromStatus } from './getAccountActionTextFromStatus';
import { RowAction } from './RowAction';

interface LinkedAccountRowProps {
  account: LinkedAccount;
  onPress: () => void;
}

export function LinkedAccountRow({ account, onPress }: LinkedAccountRowProps) {
  const bank = new LinkedTransferAccount(account);
  return (
    <BankRow
      isPending={isLinkedAccountInVerifyStatus(bank) || isLinkedAccountInPendingStatus(bank)}
      leftColumnPrimaryLabel={bank.displayName || bank.name}
      leftColumnSecondaryLabel={getLastFourText(bank)}
      RightmostColumn={<RowAction label={getAccountActionTextFromStatus(account.status)} />}
      onPress={onPress}
      testID={`linked-account-${bank.id}`}
    />
  );
}
