import {
  isDebitAccountInUnavailableStatus,
  isDebitAccountInUpdatingStatus,
  isDebitCardExpired,
  isDebitCardUnsupported,
} from '@/domain/transfers/accounts/debitCardRules';
import {
  isLinkedAccountInPendingStatus,
  isLinkedAccountInVerifyStatus,
  isLinkedAccountODFIPullRestricted,
} from '@/domain/transfers/accounts/linkedAccountRules';
import type {
  DebitCardTransferAccount,
  LinkedTransferAccount,
  PocketTransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription, getAccountName } from '@/domain/transfers/texts/accountTexts';
import {
  getDebitAccountFlyoutDescription,
  getLinkedAccountFlyoutDescription,
} from '@/domain/transfers/texts/pickerRowTexts';
import { FlyoutItem } from './FlyoutItem';

type Row = {
  /** The side that an account is chosen for. */
  direction: 'from' | 'to';
  selectedAccountId?: string;
  onAccountSelected: (accountId: string) => void;
  testID?: string;
};

// Rows of menus, which take elements of their own kind only.

export const renderPocketItem = ({
  transferAccount,
  ...row
}: Row & { transferAccount: PocketTransferAccount }) => (
  <FlyoutItem
    key={transferAccount.id}
    isChildItem
    labelPrimary={getAccountName(transferAccount)}
    labelSecondary={getAccountDescription({ baseAccount: transferAccount })}
    isSelected={transferAccount.id === row.selectedAccountId}
    onPress={() => row.onAccountSelected(transferAccount.id)}
    testID={row.testID}
  />
);

type LinkedRow = Row & {
  transferAccount: LinkedTransferAccount;
  userCanTransferFromLinkedAccount: boolean;
  /** For an account whose small deposits the customer must confirm first. */
  onVerifyAccountSelected: (accountId: string) => void;
};

export function renderLinkedAccountItem({ transferAccount: account, ...row }: LinkedRow) {
  const isRestricted =
    row.direction === 'from' &&
    (!row.userCanTransferFromLinkedAccount || isLinkedAccountODFIPullRestricted(account));
  const isPending = isLinkedAccountInPendingStatus(account);
  const isToVerify = isLinkedAccountInVerifyStatus(account);
  const select = isToVerify ? row.onVerifyAccountSelected : row.onAccountSelected;
  return (
    <FlyoutItem
      key={account.id}
      isChildItem
      disabled={isRestricted || isPending}
      isNotActive={isPending || isRestricted || isToVerify}
      isPending={isPending}
      isRestricted={isRestricted}
      isSelected={account.id === row.selectedAccountId}
      labelPrimary={getAccountName(account)}
      labelSecondary={getLinkedAccountFlyoutDescription(account, isRestricted)}
      onPress={() => select(account.id)}
      testID={row.testID}
    />
  );
}

type DebitRow = Row & {
  transferAccount: DebitCardTransferAccount;
  userCanTransferFromDebitAccount: boolean;
};

export function renderDebitAccountItem({ transferAccount: card, ...row }: DebitRow) {
  const isRestrictedSource = row.direction === 'from' && !row.userCanTransferFromDebitAccount;
  const isUnavailable = isDebitAccountInUnavailableStatus(card);
  const isUpdating = isDebitAccountInUpdatingStatus(card);
  const isExpired = isDebitCardExpired(card);
  const isUnsupported = isDebitCardUnsupported(card);
  return (
    <FlyoutItem
      key={card.id}
      isChildItem
      disabled={isUpdating || isUnavailable || isExpired || isUnsupported}
      isNotActive={isUnavailable || isRestrictedSource || isUpdating}
      isPending={isUnavailable}
      isRestricted={isRestrictedSource || isUnavailable || isUnsupported}
      isSelected={card.id === row.selectedAccountId}
      labelPrimary={getAccountName(card)}
      labelSecondary={getDebitAccountFlyoutDescription(
        card,
        isRestrictedSource,
        isExpired,
        isUnsupported,
      )}
      onPress={() => row.onAccountSelected(card.id)}
      testID={row.testID}
    />
  );
}
