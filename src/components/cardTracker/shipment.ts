/*
 * Turns a shipment status into the icon, texts and timeline steps that the banner and the sheet
 * share, so that the two can't disagree.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CardTrackingState } from '@/domain/banking/debitCards';
import './strings';

type Look = Record<'banner' | 'title' | 'text' | 'step', string> & { icon: IconName };

/**
 * Holds keys of the string table, not texts; they are looked up on each call.
 */
const LOOKS: Record<CardTrackingState, Look> = {
  ORDERED: {
    icon: 'MicroBox',
    banner: 'debitCardTrackerBannerCreating',
    title: 'debitCardTrackerCreatingTitle',
    text: 'debitCardTrackerCreatingText',
    step: 'debitCardTrackerStepOrdered',
  },
  SHIPPED: {
    icon: 'MicroTruck',
    banner: 'debitCardTrackerBannerShipped',
    title: 'debitCardTrackerShippedTitle',
    text: 'debitCardTrackerShippedText',
    step: 'debitCardTrackerStepShipped',
  },
  ARRIVED: {
    icon: 'MicroCheck',
    banner: 'debitCardTrackerBannerArriving',
    title: 'debitCardTrackerArrivedTitle',
    text: 'debitCardTrackerArrivedText',
    step: 'debitCardTrackerStepArrived',
  },
};

/**
 * The timeline follows the order in which the enum declares its members, so reordering those
 * reorders the steps.
 */
const STEPS = Object.values(CardTrackingState);

/** Where a new debit card is, in words. One of which nothing is known is still being made. */
export function describeShipment(status: CardTrackingState = CardTrackingState.Processing) {
  // Covers a status that the type doesn't know but the data may hold.
  const { icon, banner, title, text } = LOOKS[status] ?? LOOKS.ORDERED;
  return {
    icon,
    banner: templateTs1(banner),
    title: templateTs1(title),
    text: templateTs1(text),
    steps: STEPS.map((step, index): TimelineItem => {
      // The current step counts as done: at index 1, steps 0 and 1 are checked and 2 is pending.
      // An unknown status gives -1, which is raised to 0, so the first step is still checked.
      const isPending = index > Math.max(0, STEPS.indexOf(status));
      return {
        header: templateTs1(LOOKS[step].step),
        isPending,
        icon: isPending ? undefined : 'MicroCheck',
        testID: `card-tracker-step-${step}`,
      };
    }),
  };
}
