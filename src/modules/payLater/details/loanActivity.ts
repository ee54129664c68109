/*
 * Turns one entry of a loan's schedule into a timeline row. The status does double duty: appended
 * to a string key it finds the header, and as a key of a partial table it finds the icon and its
 * colour. Amount and date share the subheader, where an empty one is dropped together with its
 * separator.
 */
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { formatDateHideCurrentYearInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanActivityItemStatus, LoanScheduleItem } from '@/domain/payLater/endpoints';
import './strings';

type Look = Pick<TimelineItem, 'icon' | 'iconColor' | 'isPending'>;

const done: Look = { icon: 'GenericCheck', iconColor: 'productLoansPrimary' };
const failed: Look = { icon: 'GenericClose', iconColor: 'accentE' };
const late: Look = { icon: 'GenericWarningCircle', iconColor: 'accentE' };
const ahead: Look = { isPending: true };

/**
 * A status without an entry here gives undefined, and spreading that adds no keys, so such a row
 * keeps its header and subheader but sets no icon.
 */
const LOOKS: Partial<Record<LoanActivityItemStatus, Look>> = {
  SETTLEMENT_CONFIRMED: done,
  CUSTOMER_REFUNDED: done,
  SETTLEMENT_INITIATED: { icon: 'GenericHourglass', iconColor: 'contentPrimary' },
  SETTLEMENT_REJECTED: failed,
  ROLLEDOVER_PAYMENT: failed,
  OVERDUE_PAYMENT: late,
  UPCOMING_PAYMENT: ahead,
};

/** What happened to a loan and what is still to come, in the lender's order. */
export const toTimelineItem = ({ status, amount, date }: LoanScheduleItem): TimelineItem => ({
  header: templateTs1(`loanActivity${status}`) ?? templateTs1('loanActivityOther'),
  isHeaderMultiLine: true,
  subheader: [
    safeToCurrencyFormat({ value: amount }),
    formatDateHideCurrentYearInLocalTimezone(date),
  ]
    .filter(Boolean)
    .join(' · '),
  subHeaderTextColor: status === 'OVERDUE_PAYMENT' ? 'accentE' : undefined,
  ...LOOKS[status],
  testID: 'loan-activity-row',
});
