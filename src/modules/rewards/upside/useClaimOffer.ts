/*
 * Claims an offer that is not active and releases one that is, through a single handler. The
 * request runs under a one-at-a-time guard; a failure ends in the daily limit modal or the general
 * error modal, a success in a toast. Only a claim goes on to read the expiry from the store and to
 * finish the checklist task. The caller gets the handler, a busy flag that covers both requests,
 * and the limit modal to draw.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getTrueTime } from '@/core/time/backEndTime';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { DAILY_LIMIT_REACHED, type UpsideOffer } from '@/domain/rewards/endpoints';
import {
  useClaimUpsideOfferMutation,
  useUnclaimUpsideOfferMutation,
} from '@/domain/rewards/offerCommands';
import { selectUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { getHoursFromRoundedTimeDifference } from '@/domain/rewards/upsidePrices';
import '../strings';

/** Claims an offer nearby or gives it back, and says how long a claimed one can be used. */
export function useClaimOffer(offer: UpsideOffer, near: Coordinates) {
  const { offer_id: id, merchant_name: merchant, isActive, consecutive_offer: next } = offer;
  const [claim, claiming] = useClaimUpsideOfferMutation();
  const [release, releasing] = useUnclaimUpsideOfferMutation();
  const finishTask = useChecklistOptimisticCacheUpdate();
  const dailyLimit = useModal();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { show } = useToast();
  const runAlone = useOneAtATime();

  // Unwrapping makes a failed mutation reject, which the catch below relies on; without it a
  // failure would run on into the success toast. A follow-up offer is claimed in the same request,
  // and without one the field is undefined.
  const send = () =>
    isActive
      ? release({ near, upside_offer_id: id }).unwrap()
      : claim({
          near,
          upside_offer_id: id,
          upside_location_id: offer.location.uuid,
          accepted_at: new Date().toISOString(),
          additional_offers: next && [next.offer_id],
        }).unwrap();

  const claimOrRelease = () =>
    runAlone(async () => {
      try {
        await send();
      } catch (error) {
        // Tested before the general case and left with a return, so that the customer doesn't get
        // two modals for one failure.
        if (readMember(error, 'data', 'type') === DAILY_LIMIT_REACHED) return dailyLimit.open();
        const explanation = explainFailure(error, templateTs1('upsideRewardsThing'), {
          headerText: templateTs1('upsideRewardsClaimFailedTitle'),
          subheaderText: templateTs1('upsideRewardsClaimFailedText'),
        });
        dispatch(showErrorModal({ ...explanation, product: 'Points' }));
        return;
      }
      const toast = { product: 'Points', duration: 5 } as const;
      // This is the value from the render that made the handler, so it still tells which request
      // was sent even if the offers have changed in the meantime.
      if (isActive) {
        show({ ...toast, header: templateTs1('vantuTapDeactivateToast', { name: merchant }) });
        return;
      }
      // The claim has ended only once the offers show it.
      const claimed = selectUpsideOffers(near)(store.getState())?.find(
        ({ offer_id }) => offer_id === id,
      );
      // If the offer isn't found in the store, or has no expiry there, the toast appears without a
      // subheader.
      show({
        ...toast,
        header: next
          ? templateTs1('gasConsecutiveOfferActivateToast', { merchant })
          : templateTs1('vantuTapActivateToast', { name: merchant }),
        subheader: timeLeftText(claimed?.offer_generated_expires_time),
      });
      finishTask('activate-offer');
    });

  return { claimOrRelease, isBusy: claiming.isLoading || releasing.isLoading, dailyLimit };
}

/**
 * Exactly 1 takes the singular text; other results, such as 0 or 3, take the plural with the
 * number filled in.
 */
function timeLeftText(end?: string) {
  if (!end) return undefined;
  const hours = getHoursFromRoundedTimeDifference(new Date(getTrueTime()), new Date(end));
  return templateTs1(hours === 1 ? 'upsideRewardsExpiresInHour' : 'upsideRewardsExpiresInHours', {
    time: String(hours),
  });
}
