import { useState } from 'react';
import { usePolling } from '@/core/polling/usePolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetUserCampaignsQuery, useUserCampaigns } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';

const MOST_FETCHES = 10;

/** The first steps with a new card, which the points service keeps as one of its campaigns. */
export function useCreditCardActivationChecklist() {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  const [isPolling, setIsPolling] = useState(false);
  const plain = useUserCampaigns({ skip: isPolling });
  const polled = usePolling({
    query: useGetUserCampaignsQuery,
    args: { userId, mode: 'EARN' },
    poll: isPolling && canViewPoints && userId !== '',
    pollingInterval: TWO_SEC_IN_MS,
    pollingMaxIteration: MOST_FETCHES,
  });
  const data = (isPolling ? polled.data : undefined) ?? plain.data;
  const campaign = data?.checklists?.find(({ product }) => product === 'vantu_credit_card');
  return {
    activationChecklistCampaign: campaign,
    steps: campaign?.steps,
    isCompleted: campaign?.steps.every(({ completed }) => completed),
    isLoading: plain.isLoading,
    hasFailed: plain.isError && !campaign,
    /** Shows steps that are completed elsewhere, for a while. */
    startPolling: () => setIsPolling(true),
    stopPolling: () => setIsPolling(false),
  };
}
