/*
 * Looks up the offer behind an invitation and shows the matching page. The route's params form the
 * query; its data leads to the landing view and its error to the error view. Both views end in the
 * same joining step, so a failed lookup doesn't block the friend.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  determineReferAFriendApiErrorType,
  useGetReferAFriendRefereeStartingMetadataQuery,
} from '@/domain/referAFriend/bankingReferrerApi';
import type { RefereeRoutes } from '../routes';
import { BankingReferAFriendLandingView } from './BankingReferAFriendLandingView';
import { ReferAFriendGlobalErrorView } from './ReferAFriendGlobalErrorView';
import { useJoinVantuOnPress } from './useJoinVantuOnPress';

type Props = StaticScreenProps<RefereeRoutes['ReferAFriendWebMarketing']>;

const logger = new EnhancedLogger({
  namespace: 'ReferAFriendWebMarketingScreen',
  teamTag: 'CORE_APP',
});

/** Greets the friend whom an invitation brings, and leads them to an account. */
export function ReferAFriendWebMarketingScreen({ route }: Props) {
  const { product, referralCode, campaignId } = route.params;
  const join = useJoinVantuOnPress();
  // The code is percent-encoded for the request, so `A B` is sent as `A%20B`; the log further down
  // keeps it as it came.
  const { data, error, isLoading } = useGetReferAFriendRefereeStartingMetadataQuery({
    product,
    referral_code: encodeURIComponent(referralCode),
    campaign_id: campaignId,
  });
  // What failed is read again, maybe while the friend types on a page above.
  useLoader({ isLoading: isLoading && !error, variant: 'opaque' });

  // Data is tested before the error, so an offer that has already loaded stays on screen if a
  // later read fails.
  if (data) {
    const { landing_screen: landing } = data;
    return (
      <BankingReferAFriendLandingView
        title={landing.title}
        subtitle={landing.subtitle}
        disclaimerHeader={landing.disclaimer_header}
        disclaimerBullets={landing.disclaimer_bullets}
        onPrimaryButtonPress={() => {
          logger.info('Set onboarding channel and navigating to banking onboarding', {
            meta: { channel: 'REFER_A_FRIEND', product, campaignId, referralCode },
          });
          join();
        }}
      />
    );
  }
  // With neither data nor an error, the page draws nothing and leaves the screen to the loader.
  if (!error) return null;
  return (
    <ReferAFriendGlobalErrorView
      errorType={determineReferAFriendApiErrorType(error)}
      product={product}
    />
  );
}
