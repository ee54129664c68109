/*
 * Turns an offer on or off and reports the outcome. switchOffer sends one of three mutations,
 * chosen by the offer's type and by isActive, and then shows an error modal on failure or a toast
 * on success. The progress lives in the store under the offer's id, so each component that uses
 * the hook for the same offer sees the same isSwitching.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  campaignCommands,
  useActivateCampaignMutation,
  useDeactivateCampaignMutation,
} from '@/domain/points/campaignCommands';
import { selectUserCampaigns } from '@/domain/points/pointsApi';
import { offerCommands, useChooseVantuTapOfferMutation } from '@/domain/rewards/offerCommands';
import { useNoteActivatedOffer } from '@/domain/rewards/useNoteActivatedOffer';
import { type ChosenOffer, useReplacedOffer } from './useReplacedOffer';
import { useShowActivateRewardsToast } from './useShowActivateRewardsToast';
import '../strings';

export type SwitchedOffer = ChosenOffer & {
  merchant: string;
  isActive: boolean;
};

const { activateCampaign, deactivateCampaign } = campaignCommands.endpoints;
const { chooseVantuTapOffer } = offerCommands.endpoints;

/** Whether a command under the offer's id is on its way. */
const isBeingSwitched = (state: RootState, id: string) =>
  [activateCampaign, deactivateCampaign, chooseVantuTapOffer].some(
    ({ select }) => select({ fixedCacheKey: id, requestId: undefined })(state).isLoading,
  );

/** Switches an offer on or off, and says which one that was and which it replaced. */
export function useSwitchOffer(offer: SwitchedOffer) {
  const { type, id, merchant, isActive } = offer;
  // The fixed key files the mutation's state under the offer's id, not under a key private to this
  // component. isBeingSwitched looks it up by the same key, for this offer and for the other
  // campaigns, so the three hooks and that selector must agree on it.
  const [activate] = useActivateCampaignMutation({ fixedCacheKey: id });
  const [deactivate] = useDeactivateCampaignMutation({ fixedCacheKey: id });
  const [choose] = useChooseVantuTapOfferMutation({ fixedCacheKey: id });
  const isSwitching = useAppSelector((state) => isBeingSwitched(state, id));
  // Of those that take each other's place, a second one would undo the first before that shows.
  const mustWait = useAppSelector(
    (state) =>
      type === 'CAMPAIGN' &&
      selectUserCampaigns(state)?.vantu_tap_tiles?.some(
        ({ campaign_id }) => campaign_id !== id && isBeingSwitched(state, campaign_id),
      ),
  );
  // switchOffer holds the values of the render it came from. The toast therefore names the
  // campaign that was on at the press, even if the list changes while the request runs.
  const replaced = useReplacedOffer(offer);
  const tellActive = useShowActivateRewardsToast(
    { offer_id: id, merchant_name: merchant },
    replaced?.title,
  );
  const noteActivatedOffer = useNoteActivatedOffer();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const runAlone = useOneAtATime();

  const send = () => {
    // This mutation takes the wanted state, hence the negation, while campaigns have a mutation
    // for each direction. unwrap turns a failed request into a rejection; without it the catch
    // below would miss the failure and the success toast would show.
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
        // Keeps a failed switch from running on into the success messages below.
        return;
      }
      // This is the state from before the switch, so true means that the offer has just been
      // turned off. Only turning on reaches the two calls at the end.
      if (isActive) {
        const header = templateTs1('vantuTapDeactivateToast', { name: merchant });
        show({ product: 'Points', header, duration: 5 });
        return;
      }
      tellActive();
      noteActivatedOffer();
    });

  return { switchOffer, isSwitching, mustWait };
}
