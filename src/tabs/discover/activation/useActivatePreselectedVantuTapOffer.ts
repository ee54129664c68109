/*
 * Sends the activation of a preselected offer once an id is known and reports the outcome through
 * callbacks. The same run serves the automatic start and the retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useActivateCampaignMutation } from '@/domain/points/campaignCommands';
import { useNoteActivatedOffer } from '@/domain/rewards/useNoteActivatedOffer';

type Callbacks = { onSuccess: () => void; onError: () => void };

/** Switches on an offer that the customer chose before they came here, as soon as there is one. */
export function useActivatePreselectedVantuTapOffer(
  campaignId: string | undefined,
  callbacks: Callbacks,
) {
  const [activate, { isLoading }] = useActivateCampaignMutation();
  const noteActivatedOffer = useNoteActivatedOffer();
  // The answer comes after an await, so the callbacks are read from the ref to use those of the
  // latest render.
  const latest = useLatestRef(callbacks);

  const run = async () => {
    if (!campaignId) return;
    const { error } = await activate({ campaign_id: campaignId });
    if (error) return latest.current.onError();
    latest.current.onSuccess();
    // Comes after onSuccess, so trouble in remembering the offer can't turn a success into a
    // failure.
    noteActivatedOffer();
  };
  // Lets the effect depend on campaignId alone; with run as a dependency, the new function of
  // every render would send the request again.
  const start = useEffectEvent(run);
  useEffect(() => {
    if (campaignId) void start();
  }, [campaignId]);
  return { isLoading, retry: () => void run() };
}
