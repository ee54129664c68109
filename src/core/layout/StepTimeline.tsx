import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';

export type TimelineStep<Status extends string> = {
  title: string;
  body?: string;
  status: Status;
  disabled?: boolean;
};

export type StepLooks<Status extends string> = Record<
  Status,
  Pick<TimelineItem, 'icon' | 'iconColor' | 'wellColor'>
>;

interface StepTimelineProps<Status extends string> {
  timeline: TimelineStep<Status>[];
  looks: StepLooks<Status>;
  testID: string;
}

/** How far money on its way has come; a step that is "PENDING" still lies ahead. */
export const StepTimeline = <Status extends string>(props: StepTimelineProps<Status>) => (
  <Timeline
    items={props.timeline.map(({ title, body, status, disabled }, index) => ({
      ...props.looks[status],
      header: title,
      isHeaderMultiLine: true,
      subheader: body,
      isPending: status === 'PENDING',
      disabled,
      testID: `${props.testID}-${index}`,
    }))}
    timelineHeight="m"
    testID={props.testID}
  />
);
