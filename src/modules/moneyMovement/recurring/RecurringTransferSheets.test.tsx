/*
 * Checks what choosing a frequency or a first day does to the transfer state. The sheet context is
 * replaced by a small object whose setter applies the updater to a held state, so the tests read
 * the result from there and not from the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren } from 'react';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { RecurringTransferState } from '@/domain/transfers/recurringTransfers';
import {
  RecurringTransferDateSelectorSheet,
  RecurringTransferFrequencySheet,
} from './RecurringTransferSheets';

let mockSheet: object;
// The factory reads mockSheet when the hook is called, not when the mock is set up, so each test
// can assign its own sheet first. Jest allows the outer variable because its name starts with
// mock.
jest.mock('../sheets/TransferSheetContext', () => ({ useTransferSheet: () => mockSheet }));
jest.mock('vantu-ui/organisms/actionSheet/ActionSheetScrollLayout', () => ({
  ActionSheetScrollLayout: ({ children }: PropsWithChildren) => children,
}));

/**
 * An afternoon hour in a leap year: it tells an untouched date from a midnight, and puts the end
 * of the month on February 29.
 */
const NOW = new Date(2028, 1, 3, 14, 30);
beforeEach(() => jest.useFakeTimers({ now: NOW }));

async function open(Page: ComponentType, startDate: Date) {
  const held: { state: RecurringTransferState } = {
    state: { enabled: true, frequency: 'MONTHLY', startDate },
  };
  const goBack = jest.fn();
  mockSheet = {
    isMoneyOut: true,
    product: 'Cash',
    isRecurrent: true,
    recurringTransferState: held.state,
    setRecurringTransferState(change: (state: RecurringTransferState) => RecurringTransferState) {
      held.state = change(held.state);
    },
    goBack,
  };
  await renderInKit(<Page />);
  return { held, goBack };
}

const CHOSEN = new Date(2028, 5, 10);

test.each([
  ['WEEKLY', CHOSEN],
  ['END_OF_MONTH', new Date(2028, 1, 29)],
  ['UPON_DIRECT_DEPOSIT', NOW],
])('choosing %s starts the transfer on %s', async (frequency, startDate) => {
  const { held, goBack } = await open(RecurringTransferFrequencySheet, CHOSEN);
  await fireEvent.press(screen.getByTestId(`recurring-frequency-${frequency}`));
  expect(held.state).toEqual({ enabled: true, frequency, startDate });
  expect(goBack).toHaveBeenCalledTimes(1);
});

// Both ends of the range are accepted, February 3 of 2028 and of 2029. The days just outside leave
// the state as it was, so the first row keeps its 14:30.
test.each([
  ['2028-02-02', NOW, NOW],
  ['2028-02-03', NOW, new Date(2028, 1, 3)],
  ['2029-02-03', new Date(2029, 1, 1), new Date(2029, 1, 3)],
  ['2029-02-04', new Date(2029, 1, 1), new Date(2029, 1, 1)],
])('the first day is a midnight from today to a year ahead: %s', async (day, before, after) => {
  const { held } = await open(RecurringTransferDateSelectorSheet, before);
  await fireEvent.press(screen.getByTestId(`recurring-calendar-${day}`));
  expect(held.state.startDate).toEqual(after);
});
