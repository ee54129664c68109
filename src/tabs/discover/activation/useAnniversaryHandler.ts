/*
 * Looks through the customer's milestones and, when useShouldShowModule gives it the turn, shows
 * one of two things: the screen about Plus, or a celebration of a yearly milestone. In a
 * celebration with an offer, the main button activates the offer, and the toast and the note
 * follow on success; the link button hands the offer to seeOffer instead. Local state keeps the
 * same thing from being shown twice while the screen stays mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { celebrationFromMilestone } from '@/core/celebrations/celebrationFromMilestone';
import { useCelebration } from '@/core/celebrations/useCelebration';
import type { Milestone } from '@/core/milestones/endpoints';
import { useGetMilestonesQuery } from '@/core/milestones/milestonesApi';
import { useShouldShowModule } from '@/core/sequencer/turns';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useActivateCampaignMutation } from '@/domain/points/campaignCommands';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import { useNoteActivatedOffer } from '@/domain/rewards/useNoteActivatedOffer';
import { useReplacedOffer } from '@/modules/rewards/offers/useReplacedOffer';
import { useShowActivateRewardsToast } from '@/modules/rewards/offers/useShowActivateRewardsToast';
import './strings';

/** The milestones that come every year. */
const NAMES = new Map<string, () => string>([
  ['VANTU_ANNIVERSARY', () => templateTs1('vantuTapAnniversaryName')],
  ['VANTU_BIRTHDAY', () => templateTs1('vantuTapBirthdayName')],
]);

/**
 * Congratulates on a birthday or on another year with the account, and switches on the offer that comes
 * with it. The customer may look at the offer first. At home it also tells of Plus, once that is earned.
 */
export function useAnniversaryHandler(
  screen: 'Balance' | 'Discover',
  seeOffer: (details: { offerId: string; milestone: Milestone }) => void,
) {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetMilestonesQuery({ userId }, { skip: !userId });
  // The first match in the list wins, so with both yearly milestones present just one is
  // celebrated.
  const milestone = data?.milestones.find(({ name }) => NAMES.has(name));
  const { navigate } = useNavigation();
  const plus = data?.milestones.find(({ name }) => name === 'VANTU_PLUS_STATUS_GRANTED');
  // It comes back into the list where the note about it fails.
  const [toldOfPlus, setToldOfPlus] = useState<string>();
  // Compared by id, so a refetch that brings the same milestone again stays quiet, while one with
  // another id is told. On Discover this is undefined.
  const newPlus = screen === 'Balance' && plus?.milestone_id !== toldOfPlus ? plus : undefined;
  const celebration = milestone && celebrationFromMilestone(milestone);
  // Falsy when the milestone carries no offer, which skips the campaigns query and leaves the
  // offer's buttons out of the dialog.
  const offerId = milestone?.metadata?.offerId ?? '';

  const { show } = useCelebration();
  // Set when a celebration starts and not reset here, so isReady stays false and this handler
  // doesn't celebrate again until it is mounted anew.
  const [isUnderWay, setIsUnderWay] = useState(false);
  const [activate] = useActivateCampaignMutation();
  const noteActivatedOffer = useNoteActivatedOffer();
  const campaigns = useUserCampaigns({ skip: !offerId });
  const replaced = useReplacedOffer({ type: 'CAMPAIGN', id: offerId })?.title;
  const tellActive = useShowActivateRewardsToast(
    { offer_id: offerId, merchant_name: milestone && NAMES.get(milestone.name)?.() },
    replaced,
  );

  const tellOfPlus = (milestoneId: string) => {
    navigate('PlusUnlockedInterstitial', { identifiers: { milestoneId, userId } });
    setToldOfPlus(milestoneId);
  };

  const celebrate = () => {
    if (!milestone || !celebration) return;
    setIsUnderWay(true);
    // Shared by the two handlers below: the task writes it and the press handler reads it. A plain
    // variable is enough, because both closures belong to this one dialog.
    let isActive = false;
    const { body } = celebration.dialogContent;
    const warning = replaced && templateTs1('vantuTapReplaces', { name: replaced });
    // Spreading a falsy value adds nothing, so without an offer the dialog keeps the content of
    // celebrationFromMilestone. The filter drops a missing body or warning, so the join leaves no
    // stray space.
    const withOffer = offerId && {
      body: [body, warning].filter(Boolean).join(' '),
      mainButtonTask: async () => {
        const { error } = await activate({ campaign_id: offerId });
        isActive = !error;
      },
      // Relies on mainButtonTask having finished. After a refusal isActive is still false, and
      // neither the toast nor the note follows.
      onMainButtonPress: () => {
        if (!isActive) return;
        tellActive();
        noteActivatedOffer();
      },
      linkButton: templateTs1('vantuTapCelebrationSeeOffer'),
      onLinkButtonPress: () => seeOffer({ offerId, milestone }),
    };
    const dialogContent = { ...celebration.dialogContent, testID: 'anniversary', ...withOffer };
    show({ ...celebration, screen, dialogContent });
  };

  useShouldShowModule({
    screen,
    module: 'celebrations',
    // The celebration hands the turn on when it closes.
    isReady: !isLoading && !campaigns.isLoading && !isUnderWay,
    condition: newPlus !== undefined || celebration !== undefined,
    // Plus goes first when both are waiting. Once it is told, newPlus is undefined, and a later
    // turn can celebrate.
    callback: () => (newPlus ? tellOfPlus(newPlus.milestone_id) : celebrate()),
  });
}
