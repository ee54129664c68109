import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text, TextSkeleton } from 'vantu-ui/atoms/Text';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetDisputeStatusQuery,
  useGetDisputeTimelineQuery,
} from '@/domain/disputes/disputesApi';
import type { useTransactionPocket } from '../../details/useTransactionPocket';
import { ClaimSteps } from './ClaimSteps';
import { describeStatus } from './describeDispute';
import { ProvisionalCreditRow } from './ProvisionalCreditRow';
import './strings';

type Props = { transactionId: string } & ReturnType<typeof useTransactionPocket>;

/** Where a dispute stands, and how it came there. */
export function DisputeDetails(props: Props) {
  const { dispute, timeline, isFetching, retry } = useDisputeDetails(props);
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
        <Box paddingVertical="m" gap="tiny">
          <Text variant="title-s-bold">{title}</Text>
          <Text variant="title-xs-regular" color="contentSecondary">
            {text}
          </Text>
        </Box>
        <ClaimSteps claimId={dispute.claim_id} timeline={timeline} />
        {credit ? <ProvisionalCreditRow amount={credit} /> : null}
      </Card>
    </Box>
  );
}

/** A dispute moves on without the customer doing anything. */
const FRESH = { refetchOnMountOrArgChange: true };

function useDisputeDetails({ pocketId, isPocketLoading, transactionId }: Props) {
  const userId = useAppSelector(selectUserId);
  const status = useGetDisputeStatusQuery(
    pocketId ? { userId, pocketId, transactionId } : skipToken,
    FRESH,
  );
  const timeline = useGetDisputeTimelineQuery({ userId, transactionId }, FRESH);
  return {
    dispute: status.currentData?.disputes.find(({ trn_id }) => trn_id === transactionId),
    timeline: timeline.currentData,
    isFetching: isPocketLoading || status.isFetching || timeline.isFetching,
    /** The list may have come before the bank had put the dispute on it. */
    retry: pocketId ? status.refetch : undefined,
  };
}

const DisputeDetailsSkeleton = () => (
  <Card marginTop="m" marginBottom="m" testID="dispute-details-skeleton">
    <Spacer vertical="xl" />
    <TextSkeleton width="40%" />
    <Spacer vertical="xl" />
    <Step />
    <Step />
    <Spacer vertical="xl" />
    <TextSkeleton width="40%" />
    <Spacer vertical="xs" />
    <TextSkeleton width="30%" />
    <Spacer vertical="l" />
  </Card>
);

const Step = () => (
  <SkeletonCellTemplate
    LeftmostColumn={<RoundSkeleton size="l" />}
    leftColumnLabels={['Primary', 'Secondary']}
  />
);
