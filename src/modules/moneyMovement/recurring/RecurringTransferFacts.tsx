/*
 * Draws the facts of an existing recurring transfer as a card: frequency and amount on top, then
 * the two accounts, then the schedule. The account cells and the wording of the day are exported,
 * so the sheet that sets up a transfer describes it in the same way.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { FactCell } from '@/components/FactCell';
import { toDateFormat } from '@/core/dates/formatDate';
import { nameNearDay } from '@/core/dates/nameNearDay';
import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';
import { getLastFourText } from '@/domain/transfers/texts/accountTexts';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import type { ShownRecurringTransfer, TransferSide } from './useRecurringTransfers';
import './strings';
import '../strings';

/**
 * Spread into both section titles so that they keep the same look. The const assertion keeps the
 * values as literal types instead of widening them to string.
 */
const SECTION = { size: 'tiny', paddingHorizontal: 'none', marginTop: 's' } as const;

/** How much moves, between which accounts, and when. */
export function RecurringTransferFacts({ transfer }: { transfer: ShownRecurringTransfer }) {
  const { frequency } = transfer;
  // A transfer tied to a direct deposit gets no start date cell. Its next-transfer cell stays,
  // where describeTransferDay gives the direct deposit text whatever date it receives.
  const hasDays = frequency !== TRANSFER_FREQUENCY.UponDirectDeposit;
  return (
    <Card testID="recurring-transfer-facts">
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
          value={describeTransferDay(
            frequency,
            toDateInLocalTimezone(transfer.first_transfer_date),
          )}
        />
      ) : null}
      <FactCell
        label={templateTs1('recurringTransferNextLabel')}
        value={describeTransferDay(frequency, toDateInLocalTimezone(transfer.next_transfer_date))}
        isLast
      />
    </Card>
  );
}

interface AccountFactCellsProps {
  from: TransferSide;
  to: TransferSide;
  /**
   * Reaches just the second cell. The card sets it because the accounts end their section there;
   * the setup sheet leaves it out because more cells follow.
   */
  isLast?: boolean;
}

/** Where the money comes from and where it goes. */
export const AccountFactCells = ({ from, to, isLast }: AccountFactCellsProps) => (
  <>
    <FactCell label={templateTs1('transferFromHeading')} {...toFact(from)} />
    <FactCell label={templateTs1('transferToHeading')} {...toFact(to)} isLast={isLast} />
  </>
);

/**
 * Shapes one side into the value and detail props of a FactCell. A side without an account keeps
 * its name and gets no last-four text.
 */
const toFact = ({ name, account }: TransferSide) => ({
  value: name,
  detail: account && getLastFourText(account),
});

/** When a recurring transfer is made; nobody knows on which day a paycheck comes. */
export function describeTransferDay(frequency: TransferFrequency, day: Date): string {
  // This check has to come before the date is read: for a direct deposit the day passed in says
  // nothing about when the money moves.
  if (frequency === TRANSFER_FREQUENCY.UponDirectDeposit) {
    return templateTs1('recurringTransferNextDirectDeposit');
  }
  // A day that nameNearDay has no name for falls through to the full date.
  return nameNearDay(day) ?? toDateFormat(day, 'st_month_sn_day_ln_year');
}
