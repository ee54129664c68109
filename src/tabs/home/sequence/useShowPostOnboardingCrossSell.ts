import { selectEnrollments } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import {
  selectPostOnboardingChannel,
  selectPostOnboardingProductIntent,
} from '@/core/onboarding/onboardingSelectors';
import { clearPostOnboarding } from '@/core/onboarding/onboardingSlice';
import { useShouldShowModule } from '@/core/sequencer/turns';
import type { SequencedScreen } from '@/core/sequencer/uiSequencerSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addUTMS } from '@/core/store/slices/utmsSlice';

const CREDIT_INSIGHTS = 'vantu_credit_insights';

const X_SELL_TO_CREDIT_SCORE_VIA_FRONT_DOOR = {
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: 'x_sell_to_credit_score',
  utm_content: 'front_door',
};

/** Leads customers on to the product that they chose when they signed up, but don't hold yet. */
export function useShowPostOnboardingCrossSell(on: { screen: SequencedScreen; isReady: boolean }) {
  const dispatch = useAppDispatch();
  const intent = useAppSelector(selectPostOnboardingProductIntent);
  const channel = useAppSelector(selectPostOnboardingChannel);
  const enrollments = useAppSelector(selectEnrollments);
  const activate = useOpenRoute('CrossSell', { screen: 'ActivateCreditInsights' });
  useShouldShowModule({
    ...on,
    module: 'post-onboarding-cross-sell-interstitial',
    condition:
      intent === CREDIT_INSIGHTS &&
      enrollments !== undefined &&
      enrollments[CREDIT_INSIGHTS] === undefined &&
      activate !== undefined,
    callback: () => {
      if (channel === 'FRONT_DOOR') dispatch(addUTMS(X_SELL_TO_CREDIT_SCORE_VIA_FRONT_DOOR));
      // Whoever leaves without activating it has decided.
      dispatch(clearPostOnboarding());
      activate?.();
    },
  });
}
