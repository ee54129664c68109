import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import {
  selectEnrollments,
  selectIsBankingActiveUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import {
  selectPostOnboardingChannel,
  selectPostOnboardingProductIntent,
} from '@/core/onboarding/onboardingSelectors';
import { clearPostOnboarding } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';
import { useShouldShowModule } from '@/core/sequencer/turns';
import type { SequencedScreen } from '@/core/sequencer/uiSequencerSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';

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
  const enrollments = useAppSelector(selectEnrollments);
  // The offer refuses whoever has the small account, too.
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offers: Partial<Record<ProductType, () => void>> = {
    [PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS]: useOfferCreditScore(),
    [PRODUCT_TYPES.VANTU_BANKING]: useOfferChecking(on.screen),
  };
  const offer = intent && offers[intent];
  useShouldShowModule({
    ...on,
    module: 'post-onboarding-cross-sell-interstitial',
    condition:
      offer !== undefined &&
      enrollments !== undefined &&
      enrollments[intent as EnrollmentKey] === undefined &&
      !(hasChecking && intent === PRODUCT_TYPES.VANTU_BANKING),
    callback: () => {
      offer?.();
      // Whoever leaves the offer without taking it up has decided.
      dispatch(clearPostOnboarding());
    },
  });
}

function useOfferCreditScore() {
  const dispatch = useAppDispatch();
  const channel = useAppSelector(selectPostOnboardingChannel);
  const activate = useOpenRoute('CrossSell', { screen: 'ActivateCreditInsights' });
  return () => {
    if (channel === 'FRONT_DOOR') dispatch(addUTMS(X_SELL_TO_CREDIT_SCORE_VIA_FRONT_DOOR));
    activate();
  };
}

function useOfferChecking(sequenceScreen: SequencedScreen) {
  const onboardingChannel = useAppSelector(selectPostOnboardingChannel);
  const offerChecking = useCrossSellEntryPoint();
  const payload = { onboardingChannel, sequenceScreen };
  return () => void offerChecking({ trigger: 'POST_ONBOARDING', payload });
}
