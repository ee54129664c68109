import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  BankingDeniedPage,
  BankingErrorPage,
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
import { TEST_IDS } from '../testIds';

/** Tells customers of another product, who stay signed in, that they don't get the account. */
export function CrossSellDenied(page: { analyticsKey: string; testID: string }) {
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
      {...page}
      onDone={() => {
        if (isIframe()) exitFromCrossSellEmbedded();
        else exitFromInAppCrossSell(navigation);
      }}
    />
  );
}

export const CrossSellBankingApplicationDeniedScreen = () => (
  <CrossSellDenied
    analyticsKey="CrossSellBankingApplicationDeniedButton"
    testID={TEST_IDS.APPLICATION_DENIED}
  />
);

export function CrossSellBankingManualReviewScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <BankingManualReviewPage
      onDone={() => exitOnboarding()}
      testID={`${TEST_IDS.MANUAL_REVIEW}-screen`}
    />
  );
}

export function CrossSellBankingApplicationErrorScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <BankingErrorPage
      analyticsKey="CrossSellBankingApplicationErrorDoneButton"
      onDone={() => exitOnboarding()}
      testID={`${TEST_IDS.APPLICATION_ERROR}-screen`}
    />
  );
}
