import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ProfileForm } from '@/components/onboarding/ProfileForm';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsCrewlineCreditScoreOnboarding } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import type { CreditScoreOnboardingRoutes } from '../routes';
import { StatementPage } from '../StatementPage';
import { useKnownApplicant } from './useKnownApplicant';
import { useSaveAnswers } from './useSaveAnswers';
import '../strings';

type Props<Name extends keyof CreditScoreOnboardingRoutes> = NativeStackScreenProps<
  CreditScoreOnboardingRoutes,
  Name
>;

export function CreditScoreOnboardingContactInfoScreen({
  navigation,
}: Props<'CreditScoreOnboardingContactInfoScreen'>) {
  const { known, isLoading } = useKnownApplicant();
  const isCrewline = useAppSelector(selectIsCrewlineCreditScoreOnboarding);
  const getIsIntroduced = useLoadingAwareBooleanFlag(
    'credit-score-onboarding-verify-identity-interstitial-enabled',
  );
  const [{ homeAddressValidation }, { isLoading: isChecking }] = useAddressValidations();
  const save = useSaveAnswers();
  const goOn = () =>
    navigation.navigate(
      isCrewline || getIsIntroduced()
        ? 'CreditScoreOnboardingInterstitialVerifyScreen'
        : 'CreditScoreOnboardingIdentityScreen',
    );
  useLoader({ isLoading: isLoading || isChecking, variant: 'transparent' });
  return (
    <ProfileForm
      title={templateTs1('creditScoreContactTitle')}
      subtitle={templateTs1('creditScoreContactSubtitle')}
      buttonText={templateTs1('next')}
      buttonAnalytics={['CreditScoreOnboardingContactInfoButton']}
      loggerNamespace="CreditScoreOnboarding"
      known={known}
      addressRules={{ validation: homeAddressValidation }}
      onSubmit={({ email, homeAddress }) => save({ email, homeAddress }, goOn)}
      product="CreditScore"
      testID="credit-score-contact-info"
    />
  );
}

/** Says why the next page asks for the tax id. */
export function CreditScoreOnboardingInterstitialVerifyScreen({
  navigation,
}: Props<'CreditScoreOnboardingInterstitialVerifyScreen'>) {
  const isCrewline = useAppSelector(selectIsCrewlineCreditScoreOnboarding);
  return (
    <StatementPage
      icon="GenericShieldLock"
      title={templateTs1('onboardCreditScoreIdentityInterstitialTitle')}
      subtitle={templateTs1('onboardCreditScoreIdentityInterstitialSubtitle')}
      button={templateTs1('next')}
      onPress={() =>
        navigation.navigate(
          isCrewline ? 'CreditScoreCrossSellIdentityScreen' : 'CreditScoreOnboardingIdentityScreen',
        )
      }
      buttonTestID="credit-score-onboarding-interstitial-verify-next-button"
    />
  );
}
