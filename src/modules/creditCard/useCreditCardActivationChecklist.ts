import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserCampaignsQuery } from '@/modules/points/pointsApi';
import { useCanUserViewPoints } from '@/modules/points/useCanUserViewPoints';

/** The first steps with a new card, which the points service keeps as one of its campaigns. */
export function useCreditCardActivationChecklist() {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  const { data, isLoading } = useGetUserCampaignsQuery(
    { userId, mode: 'EARN' },
    { skip: !canViewPoints || !userId },
  );
  const campaign = data?.checklists?.find(({ product }) => product === 'vantu_credit_card');
  return {
    activationChecklistCampaign: campaign,
    steps: campaign?.steps,
    isCompleted: campaign?.steps.every(({ completed }) => completed),
    isLoading,
  };
}
