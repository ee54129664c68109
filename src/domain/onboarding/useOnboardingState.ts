import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { sendEvent } from '@/core/links/sendEvent';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { clearSession } from '@/core/session/heldSession';
import { useAppDispatch } from '@/core/store/hooks';

/** Forgets what an onboarding that ends has collected. */
export function useOnboardingState() {
  const dispatch = useAppDispatch();
  return {
    clearOnboardingState: () => void dispatch(clearOnboardingState()),
    clearSessionAndOnboardingState() {
      void clearSession();
      dispatch(clearOnboardingState());
    },
  };
}

/** How a visit from a partner's page ends, in the words that the page knows. */
export type HostEvent =
  | 'APPROVED'
  | 'FAILED_RETRYABLE'
  | 'FAILED_DECLINED'
  | 'CUSTOMER_CANCELLED'
  | 'CROSS_SELL_COMPLETE'
  | 'exit';

/** Tells the page around the app how the visit ended. */
export function usePostWebEvent() {
  const track = useAnalyticsTrack();
  /** Of an approved visit, the card that pays comes along. */
  return (type: HostEvent, paymentMethodId?: string) => {
    void track('WebEventPosted', { type });
    sendEvent({ type, paymentMethodId });
  };
}

/** The way out of an error in a partner's checkout: the shopper may try again there. */
export function useHandleEcomAlert() {
  const navigation = useNavigation();
  const { clearSessionAndOnboardingState } = useOnboardingState();
  const postWebEvent = usePostWebEvent();
  const handleEcomAlert = () => {
    clearSessionAndOnboardingState();
    popStackAndReturnToWelcomePage(navigation);
    postWebEvent('FAILED_RETRYABLE');
  };
  return { handleEcomAlert };
}
