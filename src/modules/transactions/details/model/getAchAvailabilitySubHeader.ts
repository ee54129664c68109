import { templateTs1 } from '@/core/strings/templateTs1';
import { toAvailabilityTime } from '@/domain/transactions/rules/toAvailabilityTime';
import './strings';

export const getAchAvailabilitySubHeader = (hold?: { availability_datetime?: string }) =>
  hold?.availability_datetime
    ? templateTs1(
        'transactionDetailsACHAvailabilitySubHeader',
        toAvailabilityTime(hold.availability_datetime),
      )
    : undefined;
