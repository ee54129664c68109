import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { replaceLaunchLink } from '@/core/links/launchLink';
import { followLink } from '@/core/links/linkRouter';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { replacePage } from '@/platform/replacePage';
import type { SignInRoutes } from '../routes';
import type { PartnerLeadLink } from './routes';
import './strings';
import { usePartnerOffer } from './usePartnerOffer';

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

/** Follows the first offer for whom a partner sent. */
function useOAuthCallback({ link, leave }: Callback) {
  const { partner, productIntent, additionalSearchParams } = link;
  const [hasFailed, setHasFailed] = useState(false);
  const getOffer = usePartnerOffer(link);
  const dispatch = useAppDispatch();

  const followOffer = async (query: URLSearchParams) => {
    const destination = await getOffer(query);
    if ('page' in destination) return replacePage(destination.page);
    // Left in place, this screen would go on covering the one that the offer leads to.
    leave();
    replaceLaunchLink(destination.pathInApp);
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
