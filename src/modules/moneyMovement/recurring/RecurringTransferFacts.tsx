import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import '@/domain/transfers/texts/strings';
import { AccountFactCells } from './AccountFactCells';
import { describeTransferDay } from './describeTransferDay';
import { FactCell } from './FactCell';
import './strings';
import type { ShownRecurringTransfer } from './useRecurringTransfers';

const SECTION = { size: 'tiny', paddingHorizontal: 'none', marginTop: 's' } as const;

/** How much moves, between which accounts, and when. */
export function RecurringTransferFacts({ transfer }: { transfer: ShownRecurringTransfer }) {
  const { frequency } = transfer;
  const hasDays = frequency !== TRANSFER_FREQUENCY.UponDirectDeposit;
  return (
    <Card marginTop="m" testID="recurring-transfer-facts">
      <Header
        eyebrow={TransferFrequencyTextMap[frequency]}
        title={toCurrencyFormat(transfer.amount)}
        border
      />
      <SectionTitle {...SECTION} title={templateTs1('recurringTransferAccountsTitle')} />
      <AccountFactCells from={transfer.from} to={transfer.to} isLast />
      <SectionTitle {...SECTION} title={templateTs1('recurringTransferScheduleTitle')} />
      {hasDays ? (
        <FactCell
          label={templateTs1('transferStartDateHeading')}
          value={describeTransferDay(frequency, new Date(transfer.first_transfer_date))}
        />
      ) : null}
      <FactCell
        label={templateTs1('recurringTransferNextLabel')}
        value={describeTransferDay(frequency, new Date(transfer.next_transfer_date))}
        isLast
      />
    </Card>
  );
}
