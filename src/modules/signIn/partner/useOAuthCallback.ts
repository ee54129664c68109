/*
 * Submits a partner link's query as a lead and takes the customer where the first offer points,
 * within the app or to another page. An effect starts this on mount and again when the query
 * string changes. A failure at any step, from the request to the navigation, lands in one catch,
 * which logs it, shows the error modal and sets the flag that the hook returns.
 */
import { useLinkTo } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useSubmitPartnerLeadOAuthCodeMutation } from '@/core/authUser/partnerSignUpCommands';
import { COOKIELESS_QUERY_PARAM_KEY } from '@/core/links/queryParamKeys';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { replacePage } from '@/platform/pageLocation/replacePage';
import type { PartnerLeadLink } from './routes';
import { selectCampaign } from './selectCampaign';
import { toDestination } from './toDestination';
import { toPartnerLead } from './toPartnerLead';

const logger = baseLogger.extend('OAUTH_CALLBACK');

/** Tells the back end whom a partner sent, and follows the first offer for them. */
export function useOAuthCallback({
  partner,
  productIntent,
  additionalSearchParams,
}: PartnerLeadLink) {
  const [hasFailed, setHasFailed] = useState(false);
  const [submitLead] = useSubmitPartnerLeadOAuthCodeMutation();
  const getCampaign = useLazySelector(selectCampaign);
  const linkTo = useLinkTo();
  const dispatch = useAppDispatch();

  const followOffer = async (query: URLSearchParams) => {
    // Read once for two uses: the lead carries this campaign, and so does the address of an
    // outside page.
    const metadata = getCampaign();
    const lead = toPartnerLead({ partner, productIntent, query, metadata });
    // unwrap throws when the request fails, so a refusal reaches the catch in handle just as an
    // empty list of offers does.
    const { offers } = await submitLead(lead).unwrap();
    const [offer] = offers;
    if (!offer) throw new Error('There is no offer');
    const isCookieless = query.get(COOKIELESS_QUERY_PARAM_KEY) === 'true';
    const destination = toDestination(offer.redirect_url, { metadata, isCookieless });
    if ('page' in destination) await replacePage(destination.page);
    else linkTo(destination.pathInApp);
  };

  // As an effect event it sees the current partner and products without making them reasons to run
  // again, which would send the same code twice.
  const handle = useEffectEvent(async (query: string) => {
    // Clears the failure of an earlier link before a new one is tried.
    setHasFailed(false);
    try {
      await followOffer(new URLSearchParams(query));
    } catch (error) {
      logger.error(
        `Error while handling OAuthCallback. Partner: ${partner}. ProductType: ${productIntent.join(',')}`,
        { error },
      );
      dispatch(showErrorModal());
      setHasFailed(true);
    }
  });

  // A partner's code works once, so it is sent once for each link.
  useEffect(() => void handle(additionalSearchParams), [additionalSearchParams]);
  return { hasFailed };
}
