import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { sendEvent } from '@/core/links/sendEvent';
import { hasRoute } from '@/core/navigation/hasRoute';
import { signOut } from '@/core/signIn/leaveSession';

/** How a visit from a partner's page ends, in the words that the page knows. */
export type HostEvent =
  | 'APPROVED'
  | 'FAILED_RETRYABLE'
  | 'FAILED_DECLINED'
  | 'CUSTOMER_CANCELLED'
  | 'CROSS_SELL_COMPLETE'
  | 'exit';

/** For an ending that the visitor still reads of: tells the partner's page, which then takes the app away. */
export function useTellPartner() {
  const track = useAnalyticsTrack();
  /** Of an approved visit, the card that pays comes along. */
  return (type: HostEvent, paymentMethodId?: string) => {
    void track('WebEventPosted', { type });
    sendEvent({ type, paymentMethodId });
  };
}

/**
 * The way out of a visit that a partner's page brought. The page hears how it ended, unless it knows, and
 * nothing of the visitor stays: the next one may use the same browser, and the page may keep the app.
 */
export function useLeavePartner() {
  const navigation = useNavigation();
  const tellPartner = useTellPartner();
  return (ending?: HostEvent) => {
    if (ending) tellPartner(ending);
    void signOut();
    // Whoever had been signed in gets there without it.
    if (hasRoute(navigation, 'Welcome')) popStackAndReturnToWelcomePage(navigation);
  };
}
