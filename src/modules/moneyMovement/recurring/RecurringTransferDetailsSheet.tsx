/*
 * Sums up a recurring transfer before it is confirmed, reading everything from the shared transfer
 * sheet context. The frequency and start date cells open their own pages, which change the same
 * context, so this page shows the new values when it renders again. The footer holds the confirm
 * button, and this page adds no readiness condition of its own.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { SheetConfirmButton } from '../sheets/SheetConfirmButton';
import type { SheetPageName } from '../sheets/SheetPage';
import { useTransferSheet } from '../sheets/TransferSheetContext';
import '@/domain/transfers/texts/strings';
import { AccountFactCells } from './AccountFactCells';
import { describeTransferDay } from './describeTransferDay';
import { FactCell } from './FactCell';
import './strings';
import { toTransferSide } from './toTransferSide';

/** A recurring transfer as it will be set up, with the ways to its frequency and its first day. */
export function RecurringTransferDetailsSheet() {
  const { isRecurrent, isTransferRequestLoading, ...sheet } = useTransferSheet();
  const { frequency, startDate } = sheet.recurringTransferState;
  // A start day can be picked unless the frequency settles it. With EndOfMonth the cell still
  // shows a date but can't be pressed; with UponDirectDeposit it shows a text in place of a date;
  // with a monthly frequency it opens the date page.
  const hasChosenDay =
    frequency !== TRANSFER_FREQUENCY.UponDirectDeposit &&
    frequency !== TRANSFER_FREQUENCY.EndOfMonth;
  // Returns undefined while the transfer request is loading, which leaves both cells without a
  // press handler, so the details can't be edited from here under a running request. Otherwise it
  // returns a callback that passes isRecurrent on to the opened page.
  const open = (name: SheetPageName) =>
    isTransferRequestLoading ? undefined : () => sheet.openPage({ name, params: { isRecurrent } });

  return (
    <ActionSheetScrollLayout
      footer={<SheetConfirmButton label={templateTs1('recurringTransferConfirmButton')} isReady />}
      testID="recurring-details"
    >
      <FactCell
        label={templateTs1('recurringTransferAmountLabel')}
        value={toCurrencyFormat(sheet.transferAmount)}
      />
      <AccountFactCells
        from={toTransferSide(sheet.fromAccount)}
        to={toTransferSide(sheet.toAccount)}
      />
      <FactCell
        label={templateTs1('transferFrequencyHeading')}
        value={TransferFrequencyTextMap[frequency]}
        onPress={open('RecurringTransferFrequencySheet')}
        analytics={['RecurringTransferFrequencyCell']}
        testID="recurring-details-frequency"
      />
      <FactCell
        label={templateTs1('transferStartDateHeading')}
        value={describeTransferDay(frequency, startDate)}
        onPress={hasChosenDay ? open('RecurringTransferDateSelectorSheet') : undefined}
        analytics={['RecurringTransferStartDateCell']}
        isLast
        testID="recurring-details-start-date"
      />
      <Text variant="body-s-regular" color="contentSecondary" marginTop="xs">
        {templateTs1('recurringTransferCancelAnyTimeText')}
      </Text>
    </ActionSheetScrollLayout>
  );
}
