import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { setPollAvailable } from '@/core/store/slices/appSlice';
import type { ContentCard } from '@/platform/messaging/MessagingClient';
import { type CommunityPollOffer, readCommunityPoll } from './communityPoll';
import { getContentCards, logContentCardDismissed, logCustomEvent } from './contentCards';

const logger = baseLogger.extend('Braze content cards');

/** What is reported of a card counts only until that is put away. */
type Kept = 'none' | 'latest' | 'all';

/**
 * Some campaigns show nothing themselves: their cards tell the app to act. Gives the function, always
 * the same, that looks for such a card and hands over the latest one.
 */
export function useBrazeContentCardOffer(
  campaign: string,
  onOffer: (card: ContentCard) => void,
  kept: Kept = 'none',
): () => Promise<void> {
  const latestOnOffer = useLatestRef(onOffer);
  return useCallback(async () => {
    logger.debug('Loading content cards from braze', { campaign });
    try {
      const cards = await getContentCards();
      const offers = cards.filter(({ extras }) => extras.type === 'offer');
      const ofCampaign = offers.filter(({ extras }) => extras.campaign === campaign);
      const latest = ofCampaign.at(-1);
      logger.debug('Content cards received', {
        count: cards.length,
        offers: offers.length,
        hasOfferOfCampaign: latest !== undefined,
      });
      if (!latest) return;
      logger.info('Received offer card of braze for the campaign.', { campaign });
      const isKept = (card: ContentCard) =>
        kept === 'all' || (kept === 'latest' && card === latest);
      for (const card of ofCampaign) if (!isKept(card)) logContentCardDismissed(card.id);
      latestOnOffer.current(latest);
    } catch (error) {
      logger.debug('Error getting content cards', { err: error });
    }
  }, [campaign, kept, latestOnOffer]);
}

/** Starts the second half of a survey's campaign, which then asks the customer over the app. */
export function useCSATSurveyListener() {
  const load = useBrazeContentCardOffer('csat_survey_prompt', ({ extras }) => {
    const { secondary_campaign_event: event, contact_id } = extras;
    if (event) logCustomEvent(event, { contact_id });
  });
  useLoadOnFocus(load);
}

/**
 * Hears of a poll each time the customer comes to the screen. Whoever asks it puts its card away, and those that nobody
 * will ask any more go at once, unless all are kept.
 */
export function useCommunityPollListener(
  onPoll: (poll: CommunityPollOffer) => void,
  keepCards?: boolean,
) {
  const load = useBrazeContentCardOffer(
    'community_poll',
    (card) => {
      const poll = readCommunityPoll(card);
      if (poll) onPoll(poll);
      else if (!keepCards) logContentCardDismissed(card.id);
    },
    keepCards ? 'all' : 'latest',
  );
  useLoadOnFocus(load);
}

/** Lights the Discover tab while a poll waits there. */
export function useCommunityPolls() {
  const dispatch = useAppDispatch();
  useCommunityPollListener(() => dispatch(setPollAvailable(true)), true);
}

const useLoadOnFocus = (load: () => Promise<void>) =>
  useFocusEffect(useCallback(() => void load(), [load]));
