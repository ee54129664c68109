import { Text } from 'vantu-ui/atoms/Text';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisputeTimelineReply } from '@/domain/disputes/endpoints';
import { describeTimeline } from './describeDispute';
import './strings';

type ClaimStepsProps = { claimId: string; timeline: DisputeTimelineReply };

/** What has become of a claim and what is ahead, under the number by which support finds it. */
export const ClaimSteps = ({ claimId, timeline }: ClaimStepsProps) => (
  <>
    <Text variant="title-xs-regular" color="contentSecondary" selectable>
      {templateTs1('disputeDetailsClaim', { claimId })}
    </Text>
    <Timeline items={describeTimeline(timeline)} timelineHeight="m" testID="dispute-timeline" />
  </>
);
