/*
 * Offers the allowed frequencies as a radio group and writes the chosen one into the shared
 * transfer sheet state. A choice takes effect at once and leads back to the previous page, with no
 * confirm step in between.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { TRANSFER_FREQUENCY } from '@/domain/banking/endpoints';
import { ALLOWABLE_FREQUENCIES, withFrequency } from '@/domain/transfers/recurringTransfers';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { useTransferSheet } from '../sheets/TransferSheetContext';

/** How often the money moves. */
export function RecurringTransferFrequencySheet() {
  const { direction, isRecurrent, product, goBack, ...sheet } = useTransferSheet();
  // Marks the selected row and also goes into the analytics as the value before the change.
  const previousValue = sheet.recurringTransferState.frequency;
  const isMoneyOut = direction === 'to';
  // Money that comes in from a bank can't wait for a paycheck.
  const frequencies = ALLOWABLE_FREQUENCIES.filter(
    (frequency) => isMoneyOut || frequency !== TRANSFER_FREQUENCY.UponDirectDeposit,
  );
  // Borders are counted on the filtered list, so the last visible row has none even when a
  // frequency was dropped. With four rows, indexes 0 to 2 get a border and index 3 doesn't.
  return (
    <ActionSheetScrollLayout testID="recurring-frequency">
      <Box role="radiogroup">
        {frequencies.map((frequency, index) => (
          <RightCheckmarkCell
            key={frequency}
            leftColumnPrimaryLabel={TransferFrequencyTextMap[frequency]}
            selected={frequency === previousValue}
            borderBottom={index < frequencies.length - 1}
            onChange={() => {
              // The updater form hands withFrequency the latest state, since a new frequency may
              // also change the start date kept beside it.
              sheet.setRecurringTransferState((state) => withFrequency(state, frequency));
              goBack();
            }}
            product={product}
            analytics={[
              isMoneyOut ? 'RecurringTransferMoneyFrequency' : 'RecurringAddMoneyFrequency',
              { isRecurrent, previousValue, selectedValue: frequency },
            ]}
            testID={`recurring-frequency-${frequency}`}
          />
        ))}
      </Box>
    </ActionSheetScrollLayout>
  );
}
