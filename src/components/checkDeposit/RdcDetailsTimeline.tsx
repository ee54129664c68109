/*
 * Draws the steps of a check deposit by giving the general timeline a look for each status. Failed
 * and declined steps share one look, and a pending step adds nothing to the timeline's own.
 */
import { type StepLooks, StepTimeline, type TimelineStep } from '@/core/layout/StepTimeline';

export type RdcTimelineStatus = 'PENDING' | 'COMPLETED' | 'FAILED' | 'DECLINED';
export type RdcTimelineStep = TimelineStep<RdcTimelineStatus>;

const REFUSED = {
  icon: 'GenericClose',
  iconColor: 'accentE',
  wellColor: 'backgroundTertiary',
} as const;

const rdcStatusTimelineIconMap: StepLooks<RdcTimelineStatus> = {
  COMPLETED: { icon: 'GenericCheck', iconColor: 'accentA' },
  DECLINED: REFUSED,
  FAILED: REFUSED,
  PENDING: {},
};

/** The steps of a check deposited by photo. */
export const RdcDetailsTimeline = (props: { timeline: RdcTimelineStep[]; testID: string }) => (
  <StepTimeline {...props} looks={rdcStatusTimelineIconMap} />
);
