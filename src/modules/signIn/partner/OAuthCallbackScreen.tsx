import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useSubmitPartnerLeadOAuthCodeMutation } from '@/core/authUser/authUserCommands';
import { followLink } from '@/core/links/linkRouter';
import { COOKIELESS_QUERY_PARAM_KEY } from '@/core/links/queryParamKeys';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUtmsByName, type UtmName } from '@/core/store/slices/utmsSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { replacePage } from '@/platform/replacePage';
import type { SignInRoutes } from '../routes';
import { toDestination, toPartnerLead } from './partnerLead';
import type { PartnerLeadLink } from './routes';
import './strings';

const logger = baseLogger.extend('OAUTH_CALLBACK');

type Props = NativeStackScreenProps<SignInRoutes, 'OAuthCallback'>;

/** Where a partner's page sends customers who want an account. */
export function OAuthCallbackScreen({ route, navigation }: Props) {
  const { hasFailed } = useOAuthCallback({
    link: route.params,
    leave: () => navigation.popTo('Welcome'),
  });
  useLoader({ isLoading: !hasFailed, variant: 'opaque' });
  if (!hasFailed) return null;
  return (
    <LowContentInterstitialTemplate
      title={templateTs1('oauthCallbackFailedTitle')}
      subtitle={templateTs1('oauthCallbackFailedSubtitle')}
      iconName="AccountSupport"
      backgroundColor="backgroundPrimary"
      primaryButtonLabel={templateTs1('oauthCallbackFailedButton')}
      onContinue={() => navigation.popTo('Welcome')}
      testID="oauth-callback-failed"
    />
  );
}

interface Callback {
  link: PartnerLeadLink;
  leave: () => void;
}

/** Tells the back end whom a partner sent, and follows the first offer for them. */
function useOAuthCallback({ link, leave }: Callback) {
  const { partner, productIntent, additionalSearchParams } = link;
  const [hasFailed, setHasFailed] = useState(false);
  const [submitLead] = useSubmitPartnerLeadOAuthCodeMutation();
  const getCampaign = useLazySelector(selectCampaign);
  const dispatch = useAppDispatch();

  const followOffer = async (query: URLSearchParams) => {
    const metadata = getCampaign();
    const lead = toPartnerLead({ partner, productIntent, query, metadata });
    const { offers } = await submitLead(lead).unwrap();
    const [offer] = offers;
    if (!offer) throw new Error('There is no offer');
    const isCookieless = query.get(COOKIELESS_QUERY_PARAM_KEY) === 'true';
    const destination = toDestination(offer.redirect_url, { metadata, isCookieless });
    if ('page' in destination) return replacePage(destination.page);
    // Left in place, this screen would go on covering the one that the offer leads to.
    leave();
    followLink(destination.pathInApp);
  };

  const handle = useEffectEvent(async (query: string) => {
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

const NAMES: UtmName[] = ['utm_campaign', 'utm_medium', 'utm_source', 'utm_term', 'utm_content'];

/** The campaign that brought the customer, as far as it is known. */
const selectCampaign = (state: RootState): Record<string, string> =>
  Object.fromEntries(
    NAMES.flatMap((name) => {
      const value = selectUtmsByName(name)(state);
      return value ? [[name, value]] : [];
    }),
  );
