import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  BankingDeniedPage,
  BankingManualReviewPage,
} from '@/components/onboarding/banking/outcomePages';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { updateDidSeeDeniedDDACrossSellScreen } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  exitFromCrossSellEmbedded,
  exitFromInAppCrossSell,
  useExitOnboarding,
} from '@/domain/onboarding/useExitOnboarding';
import { isIframe } from '@/platform/os';

const ANALYTICS_KEY = 'OnboardingApplicationDeniedDoneButton';

export function DDACrossSellApplicationDeniedScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const forApplicationId = useAppSelector(selectApplicationId);
  useFocusEffect(
    useCallback(() => {
      if (forApplicationId) dispatch(updateDidSeeDeniedDDACrossSellScreen({ forApplicationId }));
    }, [dispatch, forApplicationId]),
  );
  return (
    <BankingDeniedPage
      analyticsKey={ANALYTICS_KEY}
      onDone={() => {
        if (isIframe()) exitFromCrossSellEmbedded();
        else exitFromInAppCrossSell(navigation);
      }}
      testID="dda-cross-sell-application-denied"
    />
  );
}

export function DDACrossSellManualReviewRequiredScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <BankingManualReviewPage
      onDone={() => exitOnboarding()}
      testID="manual-review-required-screen"
    />
  );
}
