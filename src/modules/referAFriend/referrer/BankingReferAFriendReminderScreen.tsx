/*
 * Shows one message with one button, which leads on to the invitation screen. The route params are
 * handed over as they came, since that screen builds its page from them.
 */
import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReferAFriendRoutes } from '../routes';
import './strings';

type Props = { route: RouteProp<ReferAFriendRoutes, 'BankingReferAFriendReminderInterstitial'> };

/** Greets whoever follows a message that friends haven't joined yet. */
export function BankingReferAFriendReminderScreen({ route: { params } }: Props) {
  // The type argument limits navigate to the routes of this stack and checks their params; it
  // changes nothing at run time.
  const { navigate } = useNavigation<NavigationProp<ReferAFriendRoutes>>();
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="GenericRewardsBadge"
      title={templateTs1('referralReminderHeader')}
      subtitle={templateTs1('referralReminderText')}
      primaryButtonLabel={templateTs1('referralReminderButton')}
      primaryAnalyticsKey="BankingReferAFriendReminderButton"
      onContinue={() => navigate('BankingReferAFriendScreen', params)}
      testID="refer-a-friend-reminder"
    />
  );
}
