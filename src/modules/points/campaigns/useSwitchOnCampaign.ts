/*
 * Sends the command that activates one campaign and tells the customer how it went. A success
 * shows a toast and then calls `onMade`, while a failure opens the error modal and stops there.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useActivateCampaignMutation } from '@/domain/points/campaignCommands';
import './strings';

/** Switches a campaign on. It then shows everywhere, so that the caller has nothing to change itself. */
export function useSwitchOnCampaign(campaignId: string, onMade?: () => void) {
  const [activate, { isLoading }] = useActivateCampaignMutation();
  const dispatch = useAppDispatch();
  const { show } = useToast();
  const runAlone = useOneAtATime();
  const switchOn = () =>
    runAlone(async () => {
      try {
        // `unwrap` turns a failed mutation into a thrown error. Without it the promise would
        // resolve either way, and the success toast would follow a failure.
        await activate({ campaign_id: campaignId }).unwrap();
      } catch (error) {
        const explanation = explainFailure(error, templateTs1('campaignThing'), {
          headerText: templateTs1('campaignSwitchFailedTitle'),
          subheaderText: templateTs1('campaignSwitchFailedText'),
        });
        dispatch(showErrorModal({ ...explanation, product: 'Points' }));
        // Leaves before the toast and `onMade`, which belong to a success alone.
        return;
      }
      show({ product: 'Points', header: templateTs1('campaignIsOn'), duration: 5 });
      onMade?.();
    });
  return { switchOn, isSwitching: isLoading };
}
