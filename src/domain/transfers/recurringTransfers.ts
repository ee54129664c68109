import { currentDate, getLastDayOfMonth } from '@/core/dates/dateArithmetic';
import { TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';

/** How often the customer wants a transfer made. */
export type RecurringTransferState = {
  enabled: boolean;
  frequency: TransferFrequency;
  /** Of the first one. */
  startDate: Date;
};

/** In the order in which customers choose from them. */
export const ALLOWABLE_FREQUENCIES: TransferFrequency[] = [
  TRANSFER_FREQUENCY.Daily,
  TRANSFER_FREQUENCY.Weekly,
  TRANSFER_FREQUENCY.EveryOtherWeek,
  TRANSFER_FREQUENCY.Monthly,
  TRANSFER_FREQUENCY.EndOfMonth,
  TRANSFER_FREQUENCY.UponDirectDeposit,
];

/** Into a savings goal money can also go once. */
export const SAVE_POCKET_ALLOWABLE_TRANSFER_FREQUENCIES: TransferFrequency[] = [
  TRANSFER_FREQUENCY.OneTime,
  ...ALLOWABLE_FREQUENCIES,
];

/** One transfer, today. A copy of it keeps the day on which it was made. */
export const DEFAULT_RECURRING_TRANSFER_STATE: Readonly<RecurringTransferState> = {
  enabled: false,
  frequency: TRANSFER_FREQUENCY.OneTime,
  get startDate() {
    return currentDate();
  },
};
/** The same for transfers to a savings goal. */
export const DEFAULT_SAVE_POCKET_RECURRING_TRANSFER_STATE = DEFAULT_RECURRING_TRANSFER_STATE;

export const isRecurringTransfer = (frequency?: TransferFrequency): boolean =>
  frequency !== undefined && frequency !== TRANSFER_FREQUENCY.OneTime;

export const isRepeated = ({ enabled, frequency }: RecurringTransferState): boolean =>
  enabled && isRecurringTransfer(frequency);

/** Once, or every month from today on. */
export const startRecurrence = (isRecurrent?: boolean): RecurringTransferState => ({
  ...DEFAULT_RECURRING_TRANSFER_STATE,
  ...(isRecurrent && { enabled: true, frequency: TRANSFER_FREQUENCY.Monthly }),
});

/** Some frequencies name their first day themselves. */
export function withFrequency(
  state: RecurringTransferState,
  frequency: TransferFrequency,
): RecurringTransferState {
  switch (frequency) {
    case TRANSFER_FREQUENCY.UponDirectDeposit:
    case TRANSFER_FREQUENCY.EndOfMonth:
      return { ...state, frequency, startDate: getStartDateByRecurringFrequency(frequency) };
    default:
      return { ...state, frequency };
  }
}

/** A schedule starts at once, one for month ends with the end of this month. */
export const getStartDateByRecurringFrequency = (frequency: string): Date =>
  frequency === TRANSFER_FREQUENCY.EndOfMonth ? getLastDayOfMonth(currentDate()) : currentDate();
