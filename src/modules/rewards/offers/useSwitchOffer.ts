import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import {
  useActivateCampaignMutation,
  useDeactivateCampaignMutation,
} from '@/domain/points/campaignCommands';
import { selectUserCampaigns } from '@/domain/points/pointsApi';
import { useChooseVantuTapOfferMutation } from '@/domain/rewards/offerCommands';
import '../strings';

export type SwitchedOffer = {
  /** A campaign takes the place of the one that is on; the other offers stand for themselves. */
  type: 'CAMPAIGN' | 'VANTU_TAP';
  id: string;
  merchant: string;
  isActive: boolean;
};

/** The campaign that is on and would have to give way. */
export const useReplacedOffer = ({ type, id }: Pick<SwitchedOffer, 'type' | 'id'>) =>
  useAppSelector((state) =>
    type === 'CAMPAIGN'
      ? selectUserCampaigns(state)?.vantu_tap_tiles?.find(
          ({ campaign_id, is_active }) => is_active && campaign_id !== id,
        )
      : undefined,
  );

/** Switches an offer on or off, and says which one that was and which it replaced. */
export function useSwitchOffer(offer: SwitchedOffer) {
  const { type, id, merchant, isActive } = offer;
  const [activate, activation] = useActivateCampaignMutation();
  const [deactivate, deactivation] = useDeactivateCampaignMutation();
  const [choose, choice] = useChooseVantuTapOfferMutation();
  const userId = useAppSelector(selectUserId);
  const replaced = useReplacedOffer(offer);
  const finishTask = useChecklistOptimisticCacheUpdate();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const runAlone = useOneAtATime();

  const send = () => {
    if (type === 'VANTU_TAP') return choose({ offer_id: id, is_active: !isActive }).unwrap();
    return (isActive ? deactivate : activate)({ campaign_id: id }).unwrap();
  };

  const switchOffer = () =>
    runAlone(async () => {
      try {
        await send();
      } catch (error) {
        const explanation = explainFailure(error, templateTs1('vantuTapThing'), {
          headerText: templateTs1('vantuTapFailedTitle'),
          subheaderText: templateTs1('vantuTapFailedText'),
        });
        dispatch(showErrorModal({ ...explanation, product: 'Points' }));
        return;
      }
      const toast = { product: 'Points', duration: 5 } as const;
      const nameOff = (name: string) => templateTs1('vantuTapDeactivateToast', { name });
      if (isActive) {
        show({ ...toast, header: nameOff(merchant) });
        return;
      }
      void setItemInAsyncStorage(`${userId}:VANTU_TAP_OFFER_ACTIVATED`, BOOLEAN_ASYNC_STORAGE_TRUE);
      show({
        ...toast,
        header: templateTs1('vantuTapActivateToast', { name: merchant }),
        subheader: replaced && nameOff(replaced.title),
      });
      finishTask('activate-offer');
    });

  const isSwitching = [activation, deactivation, choice].some(({ isLoading }) => isLoading);
  return { switchOffer, isSwitching };
}
