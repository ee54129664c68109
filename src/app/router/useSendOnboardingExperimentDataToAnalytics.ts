import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { selectIncomingProductIntentForAnalytics } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** Reports once under which experiments a new customer signs up. */
export function useSendOnboardingExperimentDataToAnalytics() {
  const { ldFlagsInitialized } = useContext(FeatureFlagContext);
  const getIsV2Enabled = useLazyGetLDFlag('onboarding-front-door-v2', false);
  const getIsFrontDoorEnabled = useLazyGetLDFlag('onboarding-fe-front-door-enabled', false);
  const getIsEcomV2Enabled = useLazyGetLDFlag('wallet-ecomm-onboarding-v2-enabled', false);
  const incomingProductIntent = useAppSelector(selectIncomingProductIntentForAnalytics);
  const track = useAnalyticsTrack();
  const isSent = useRef(false);

  const send = useEffectEvent(() =>
    track('OnboardingExperimentParamsInitialized', {
      incomingProductIntent,
      isV2Enabled: getIsV2Enabled(),
      isFrontDoorEnabled: getIsFrontDoorEnabled(),
      isEcomV2Enabled: getIsEcomV2Enabled(),
    }),
  );

  // A customer who came without a product in mind has the intent null, which is worth reporting.
  const isReady = ldFlagsInitialized && incomingProductIntent !== undefined;
  useEffect(() => {
    if (!isReady || isSent.current) return;
    isSent.current = true;
    void send();
  }, [isReady]);
}
