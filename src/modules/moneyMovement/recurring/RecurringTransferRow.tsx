/*
 * Lays out one recurring transfer as a pressable cell: receiver first, then sender, frequency and
 * amount.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import './strings';
import type { ShownRecurringTransfer } from './useRecurringTransfers';

interface RecurringTransferRowProps {
  transfer: ShownRecurringTransfer;
  borderBottom: boolean;
  onPress: () => void;
}

/**
 * The border and the press handler are gathered in cell and spread last, so they reach SmallCell
 * unchanged and the list decides both.
 */
export function RecurringTransferRow({ transfer, ...cell }: RecurringTransferRowProps) {
  const { from, to } = transfer;
  // The bank icon is named just when the receiving side has no account; with an account,
  // TransferIcon gets the account and no icon name.
  return (
    <SmallCell
      LeftmostColumn={
        <TransferIcon
          transferAccount={to.account}
          iconName={to.account ? undefined : 'MoneyMovementBank'}
          product="Cash"
        />
      }
      leftColumnPrimaryLabel={templateTs1('recurringTransferRowTo', { name: to.name })}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={templateTs1('recurringTransferRowFrom', { name: from.name })}
      leftColumnTertiaryLabel={TransferFrequencyTextMap[transfer.frequency]}
      rightColumnPrimaryLabel={toCurrencyFormat(transfer.amount)}
      analytics={['RecurringTransferCell', { transferType: transfer.transfer_type }]}
      testID={`recurring-transfer-${transfer.id}`}
      {...cell}
    />
  );
}
