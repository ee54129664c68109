import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DisputeDetailsSkeleton } from './DisputeDetailsSkeleton';
import { describeStatus, describeTimeline } from './describeDispute';
import { ProvisionalCreditRow } from './ProvisionalCreditRow';
import './strings';
import { useDisputeDetails } from './useDisputeDetails';

type Props = { pocketId: string; transactionId: string };

/** Where a dispute stands, and how it came there. */
export function DisputeDetails({ pocketId, transactionId }: Props) {
  const { dispute, timeline, isFetching, retry } = useDisputeDetails(pocketId, transactionId);
  if (!dispute || !timeline) {
    return isFetching ? (
      <DisputeDetailsSkeleton />
    ) : (
      <LoadFailedCard
        title={templateTs1('disputeDetailsFailed')}
        onRetry={retry}
        testID="dispute-details-failed"
      />
    );
  }
  const { title, text } = describeStatus(dispute);
  const credit = dispute.provisional_credit_amount;
  return (
    <Box testID="dispute-details">
      <SectionTitle size="tiny" title={templateTs1('disputeDetailsTitle')} />
      <Card>
        <Box paddingTop="m" gap="tiny">
          <Text variant="title-s-bold">{title}</Text>
          <Text variant="title-xs-regular" color="contentSecondary">
            {text}
          </Text>
          <Text variant="title-xs-regular" color="contentSecondary" selectable>
            {templateTs1('disputeDetailsClaim', { claimId: dispute.claim_id })}
          </Text>
        </Box>
        <Timeline items={describeTimeline(timeline)} timelineHeight="m" testID="dispute-timeline" />
        {credit ? <ProvisionalCreditRow amount={credit} /> : null}
      </Card>
    </Box>
  );
}
