import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferFrequency } from '@/domain/banking/endpoints';
import './strings';

export const TransferFrequencyTextMap: Record<TransferFrequency, string> = {
  ONE_TIME: templateTs1('transferFrequencyOneTime'),
  DAILY: templateTs1('transferFrequencyDaily'),
  WEEKLY: templateTs1('transferFrequencyWeekly'),
  EVERY_OTHER_WEEK: templateTs1('transferFrequencyEveryOtherWeek'),
  MONTHLY: templateTs1('transferFrequencyMonthly'),
  END_OF_MONTH: templateTs1('transferFrequencyEndOfMonth'),
  UPON_DIRECT_DEPOSIT: templateTs1('transferFrequencyUponDirectDeposit'),
};

export const SavePocketGoalTransferFrequencyTextMap: Record<TransferFrequency, string> = {
  ...TransferFrequencyTextMap,
  ONE_TIME: templateTs1('savePocketGoalTransferFrequencyOneTime'),
};

/** How often, and from when on if the first transfer is still to come. */
export function getRecurringTransferSecondaryDesc({
  transferFrequency,
  isNewExperienceEnabled,
  startingDate,
}: {
  transferFrequency: TransferFrequency;
  isNewExperienceEnabled: boolean;
  startingDate?: Date;
}): string {
  const frequency = TransferFrequencyTextMap[transferFrequency];
  if (!isNewExperienceEnabled || !startingDate || startingDate <= currentDate()) return frequency;
  return templateTs1('transferRecurringSecondaryDesc', {
    frequency,
    transferStartDate: toDateFormat(startingDate, 'lt_month_sn_day_ln_year'),
  });
}
