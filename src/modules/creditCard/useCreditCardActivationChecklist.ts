import { useUserCampaigns } from '@/domain/points/pointsApi';

/** The first steps with a new card, which the points service keeps as one of its campaigns. */
export function useCreditCardActivationChecklist() {
  const { data, isLoading } = useUserCampaigns();
  const campaign = data?.checklists?.find(({ product }) => product === 'vantu_credit_card');
  return {
    activationChecklistCampaign: campaign,
    steps: campaign?.steps,
    isCompleted: campaign?.steps.every(({ completed }) => completed),
    isLoading,
  };
}
