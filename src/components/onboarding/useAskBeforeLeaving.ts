import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Leaving {
  product: ProductName;
  /** What the applicant has told is there when they come back. */
  isKept: boolean;
  /** It was left open for too long. */
  isExpired?: boolean;
  /** Whoever has no account yet is known by their number alone. */
  isSignedIn?: boolean;
  leave: () => void;
  analytics?: Record<'leave' | 'stay', AnalyticsPair>;
  testID?: string;
}

/** Asks whoever closes an application whether they mean it. */
export function useAskBeforeLeaving() {
  const { showDialog } = useSpeedBumpDialog();
  return ({ product, leave, analytics, testID, ...application }: Leaving) =>
    showDialog({
      product,
      header: templateTs1('onboardingExitSpeedbumpHeader'),
      primaryBody: templateTs1(textFor(application)),
      primaryButton: {
        text: templateTs1('onboardingExitSpeedbumpExitOnboarding'),
        analytics: analytics?.leave,
        onPress: leave,
      },
      secondaryButton: {
        text: templateTs1('onboardingExitSpeedbumpContinueOnboarding'),
        analytics: analytics?.stay,
        onPress: () => {},
      },
      testID,
    });
}

function textFor({ isKept, isExpired, isSignedIn = true }: Partial<Leaving>) {
  if (isExpired) return 'onboardingExitExpiredSubheader';
  if (!isKept) return 'onboardingExitSpeedbumpPreAuthSubheader';
  return isSignedIn
    ? 'onboardingExitSpeedbumpPostAuthSubheader'
    : 'onboardingExitSpeedbumpSubheader';
}
