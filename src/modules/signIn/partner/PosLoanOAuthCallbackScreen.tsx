import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { replaceLaunchLink } from '@/core/links/launchLink';
import { followLink } from '@/core/links/linkRouter';
import {
  PARTNER_CHANNEL_QUERY_PARAM_KEY,
  PARTNER_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { isPosLoanInStoreFlow, PosLoanChannel } from '@/core/products/partner';
import type { SignInRoutes } from '../routes';
import { usePartnerOffer } from './usePartnerOffer';

const logger = baseLogger.extend('OAUTH_CALLBACK');

type Props = NativeStackScreenProps<SignInRoutes, 'PosLoanOAuthCallback'>;

/**
 * Where shoppers come back to who signed in at the partner's, to learn how much they could borrow or to do so at
 * a till. They go on with that also when nothing could be learned of them there.
 */
export function PosLoanOAuthCallbackScreen({ route, navigation }: Props) {
  const { additionalSearchParams, partner } = route.params;
  const getOffer = usePartnerOffer(route.params);
  useLoader({ isLoading: true, variant: 'opaque', iconColor: 'productLoansPrimary' });

  const goOn = useEffectEvent(async (query: URLSearchParams) => {
    const offer = await getOffer(query).catch((error) => {
      logger.error('Error while handling PosLoanOAuthCallback', { error });
    });
    const offered = offer && 'pathInApp' in offer ? offer.pathInApp.split('?')[1] : undefined;
    const link = new URLSearchParams({
      ...Object.fromEntries(query),
      // Who borrows at a till goes on there, with the amount in the query.
      ...(isPosLoanInStoreFlow(partner)
        ? { [PARTNER_QUERY_PARAM_KEY]: partner }
        : { [PARTNER_CHANNEL_QUERY_PARAM_KEY]: PosLoanChannel.PREQUAL }),
      ...Object.fromEntries(new URLSearchParams(offered)),
    });
    const path = `/link/onboarding?${link}`;
    navigation.popTo('Welcome');
    replaceLaunchLink(path);
    followLink(path);
  });
  // A partner's code works once, so it is sent once for each link.
  useEffect(() => void goOn(new URLSearchParams(additionalSearchParams)), [additionalSearchParams]);
  return null;
}
