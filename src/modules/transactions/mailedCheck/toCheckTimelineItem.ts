import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MailedCheckStep } from '@/domain/transactions/transactionDetails';
import { toUTCArrivalDate } from '@/domain/transactions/transactionFormats';
import './strings';

export function toCheckTimelineItem(step: MailedCheckStep, amount: string): TimelineItem {
  const icon = step.status_group === 'GREEN_PATH' ? 'GenericCheck' : 'GenericClose';
  return {
    header: step.description,
    isHeaderMultiLine: true,
    subheader: stepText(step, amount),
    ...(step.complete_date ? { icon } : { isPending: true }),
    ...(step.status_group === 'RED_PATH'
      ? { wellColor: 'accentE', iconColor: 'contentPrimaryDark' }
      : { iconColor: 'accentA' }),
  };
}

/** The back end tells the steps apart by their words alone. */
function stepText({ description = '', complete_date }: MailedCheckStep, amount: string): string {
  if (!complete_date) return '';
  const date = toUTCArrivalDate(complete_date, true);
  if (/created/i.test(description)) {
    return templateTs1('checkTransactionDetailsCreatedDate', { date, amount });
  }
  if (description.includes('cashed')) {
    return templateTs1('checkTransactionDetailsCashedDate', {
      date: toDateFormatInLocalTimezone(complete_date, 'lt_month_sn_day_ln_year'),
    });
  }
  return description.includes('returned')
    ? templateTs1('checkTransactionDetailsReturned')
    : templateTs1('checkTransactionDetailsMailedOrReturnedDate', { date });
}
