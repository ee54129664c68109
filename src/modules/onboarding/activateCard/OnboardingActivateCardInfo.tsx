import { useNavigation } from '@react-navigation/native';
import { safeToCurrencyFormat } from '@/core/format/currency';
import {
  selectApplicationId,
  selectOnboardingCardActivation,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDetermineCoreKYCState } from '@/domain/onboarding/nextScreen/coreKyc';
import { selectDetermineStateData } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { ActivateCardPage } from './ActivateCardPage';
import './strings';

/** Shows what is on the card, and goes on to what the account needs to know. */
export function OnboardingActivateCardInfo() {
  const navigation = useNavigation();
  const { funding_amount } = useAppSelector(selectOnboardingCardActivation) ?? {};
  const getData = useLazySelector(selectDetermineStateData);
  const { isLoading, getNextCoreKYCRoute } = useDetermineCoreKYCState({
    currPage: 'OnboardingActivateCardInfo',
    applicationId: useAppSelector(selectApplicationId),
  });
  return (
    <ActivateCardPage
      title={funding_amount ? safeToCurrencyFormat({ value: funding_amount }) : ''}
      titleTestID="onboarding-activate-card-info-title"
      subtitle={templateTs1('jhookActivateByCreatingAccount')}
      button={{
        children: templateTs1('continue'),
        loading: isLoading,
        onPress: () => openOnboardingRoute(navigation, getNextCoreKYCRoute(getData())),
        testID: 'verify-account-continue',
      }}
    />
  );
}
