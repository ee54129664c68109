import type { IconName } from 'vantu-ui/icons/icons';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { type DatePatternKey, toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardShippingStatus } from '@/domain/creditCard/endpoints';
import './strings';

type Status = CreditCardShippingStatus['shipment_status'];

const LOOKS: Record<Status, { label: string; icon: IconName; title: string }> = {
  ORDERED: {
    label: 'creditCardPreparingCard',
    icon: 'MicroBox',
    title: 'creditCardTrackerOrderedTitle',
  },
  SHIPPED: {
    label: 'creditCardShippedCard',
    icon: 'MicroTruck',
    title: 'creditCardTrackerShippedTitle',
  },
  ARRIVED: {
    label: 'creditCardArrivedCard',
    icon: 'MicroCheck',
    title: 'creditCardTrackerArrivedTitle',
  },
};

/** What is said of a card at this step; nothing of one that we don't know. */
export function getStatusLook(status?: Status) {
  const look = status && LOOKS[status];
  return (
    look && { icon: look.icon, label: templateTs1(look.label), title: templateTs1(look.title) }
  );
}

/** The day that the back end names, wherever the phone is; empty when it names none. */
export function formatTrackerDate(
  text = '',
  pattern: DatePatternKey = 'st_day_st_month_sn_day',
): string {
  const date = new Date(text);
  return Number.isNaN(date.getTime()) ? '' : toDateFormat(date.toISOString().slice(0, 10), pattern);
}

const STEPS: Status[] = ['ORDERED', 'SHIPPED', 'ARRIVED'];

/** The way of the card. No step counts as done before the back end says so. */
export function getTrackerTimelineItems(shipment?: CreditCardShippingStatus): TimelineItem[] {
  const { open_date, shipment_date, delivery_date, shipment_status } = shipment ?? {};
  const dates = [open_date, shipment_date, delivery_date].map((date) => formatTrackerDate(date));
  // Whatever the back end calls a later step, the card was ordered.
  const reached = shipment_status ? Math.max(0, STEPS.indexOf(shipment_status)) : -1;
  return STEPS.map((step, index) => {
    const isPending = index > reached;
    const date = dates[index];
    const isEstimate = isPending || step === 'ARRIVED';
    return {
      header: templateTs1(LOOKS[step].title),
      subheader: date && isEstimate ? templateTs1('creditCardTrackerEstDate', { date }) : date,
      subHeaderTextColor: reached < 1 && index > 0 ? 'contentTertiary' : 'contentSecondary',
      icon: isPending ? undefined : 'GenericCheck',
      iconColor: 'productCreditCardPrimary',
      isPending,
      testID: `credit-card-tracker-step-${step}`,
    };
  });
}
