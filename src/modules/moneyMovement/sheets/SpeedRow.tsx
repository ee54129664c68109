/*
 * Shows one way to move money, by card or by bank, in a form that depends on how many accounts
 * there are. None gives the row for adding one, a single account gives a row that picks it
 * directly, and several give a row that opens the account selector page. The chosen account comes
 * from useOutsideAccount, so a pick made on that page shows here on return.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { getAccountDisplayName, getLastFourText } from '@/domain/transfers/texts/accountTexts';
import { AccountSelectorRow } from './AccountSelectorRow';
import { NewAccountRow } from './NewAccountRow';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount } from './useOutsideAccount';
import '@/domain/transfers/texts/strings';

export const TransferSpeed = {
  BankTransfer: 'BANK_TRANSFER',
  InstantTransfer: 'INSTANT_TRANSFER',
} as const;

interface SpeedRowProps {
  accounts: TransferAccount[];
  transferType: TransferType;
  isCard: boolean;
  speed: string;
}

/** One way to move the money: an only account is picked here, several on a page of their own. */
export function SpeedRow({ accounts, transferType, isCard, speed }: SpeedRowProps) {
  const { openPage, isRecurrent, product, isTransferRequestLoading } = useTransferSheet();
  const { chosen } = useOutsideAccount();
  // Splitting off the first account covers the three cases: for an empty list account is
  // undefined, for one account others is empty, and for three it holds two.
  const [account, ...others] = accounts;
  if (!account) return <NewAccountRow isCard={isCard} />;
  if (others.length === 0) {
    return (
      <AccountSelectorRow
        account={account}
        transferType={transferType}
        speed={`${getLastFourText(account)} · ${speed}`}
        borderBottom
      />
    );
  }
  // The chosen account may belong to the other way of paying. Looking it up in this list keeps a
  // chosen bank from being named on the card row, which then shows its general title and the bare
  // speed.
  const picked = accounts.find(({ id }) => id === chosen?.id);
  const title = isCard
    ? 'transferSpeedSelectorRowDebitPrimaryLabel'
    : 'transferSpeedSelectorRowACHPrimaryLabel';
  // The transfer type goes along as a page parameter, because the selector page uses it to decide
  // between cards and banks.
  return (
    <SmallCell
      LeftmostColumn={<TransferIcon transferAccount={account} product={product} />}
      leftColumnPrimaryLabel={picked ? getAccountDisplayName(picked) : templateTs1(title)}
      leftColumnSecondaryLabel={picked ? `${getLastFourText(picked)} · ${speed}` : speed}
      borderBottom
      disabled={isTransferRequestLoading}
      onPress={() =>
        openPage({ name: 'TransferAccountSelectorSheet', params: { isRecurrent, transferType } })
      }
      analytics={[
        'TransferSpeedSelectorRow',
        { selectedSpeed: TransferSpeed[isCard ? 'InstantTransfer' : 'BankTransfer'] },
      ]}
      testID={isCard ? 'transfer-speed-card' : 'transfer-speed-bank'}
    />
  );
}
