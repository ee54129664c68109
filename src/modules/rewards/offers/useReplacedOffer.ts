import { useAppSelector } from '@/core/store/hooks';
import { selectUserCampaigns } from '@/domain/points/pointsApi';

export type ChosenOffer = {
  /** A campaign takes the place of the one that is on; the other offers stand for themselves. */
  type: 'CAMPAIGN' | 'VANTU_TAP';
  id: string;
};

/** The campaign that is on and would have to give way. */
export const useReplacedOffer = ({ type, id }: ChosenOffer) =>
  useAppSelector((state) =>
    type === 'CAMPAIGN'
      ? selectUserCampaigns(state)?.vantu_tap_tiles?.find(
          ({ campaign_id, is_active }) => is_active && campaign_id !== id,
        )
      : undefined,
  );
