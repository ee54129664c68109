import type { LinkedAccount } from '@/domain/banking/endpoints';
import {
  isLinkedAccountInPendingStatus,
  isLinkedAccountInVerifyStatus,
} from '@/domain/transfers/accounts/linkedAccountRules';
import { LinkedTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getLastFourText } from '@/domain/transfers/texts/accountTexts';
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
