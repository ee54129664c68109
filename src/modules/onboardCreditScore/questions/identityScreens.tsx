import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ProfileForm } from '@/components/onboarding/ProfileForm';
import { ReviewTerms } from '@/components/onboarding/terms/ReviewTerms';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditScoreOnboardingRoutes } from '../routes';
import { useScoreSubmission } from '../submission/useScoreSubmission';
import { identityQuestion } from './identityRules';
import { useKnownApplicant } from './useKnownApplicant';
import { useSaveIdentity } from './useSaveAnswers';
import '@/components/onboarding/strings';
import '../strings';

const LOOK = { product: 'CreditScore', loggerNamespace: 'CreditScoreOnboarding' } as const;

/** The last question of newcomers, whose button sends the application. */
export function CreditScoreOnboardingIdentityScreen() {
  const { known } = useKnownApplicant();
  const { terms, isWaiting, submit } = useScoreSubmission({
    passcodeScreen: 'CreditScoreOnboardingSetPasscodeScreen',
    failureLog: 'Error while updating profile user onboarding data or submitting application',
  });
  const buttonText = templateTs1('creditScoreOnboardingReviewSubmit');
  return (
    <ProfileForm
      {...LOOK}
      title={templateTs1('onboardingIdentityTitle')}
      subtitle={templateTs1('creditScoreIdentitySubtitle')}
      buttonText={buttonText}
      buttonAnalytics={['CreditScoreOnboardingIdentityButton']}
      known={known}
      identity={identityQuestion}
      isWaiting={isWaiting}
      onSubmit={({ ssnOrItin, dateOfBirth }) => submit({ ssnOrItin, dateOfBirth })}
      testID="credit-score-onboarding-identity"
    >
      <ReviewTerms
        termsAndConditions={terms}
        ecbsvRequired
        buttonText={buttonText}
        marginHorizontal="s"
      />
    </ProfileForm>
  );
}

type Props = NativeStackScreenProps<
  CreditScoreOnboardingRoutes,
  'CreditScoreCrossSellIdentityScreen'
>;

/** For those whom the workplace product sends: it has told some of their details, which they look over next. */
export function CreditScoreCrossSellIdentityScreen({ navigation }: Props) {
  const { known } = useKnownApplicant();
  const save = useSaveIdentity();
  return (
    <ProfileForm
      {...LOOK}
      title={templateTs1('onboardingIdentityTitle')}
      subtitle={templateTs1('creditScoreIdentitySubtitle')}
      buttonAnalytics={['CreditScoreCrossSellIdentityButton']}
      known={known}
      identity={identityQuestion}
      onSubmit={save(() => navigation.navigate('CreditScoreOnboardingReviewScreen'))}
      testID="credit-score-cross-sell-identity"
    />
  );
}

/** Shows all that is sent, where each answer can still be corrected. */
export function CreditScoreOnboardingReviewScreen() {
  const { known } = useKnownApplicant();
  const [{ homeAddressValidation }] = useAddressValidations();
  const { terms, isWaiting, submit } = useScoreSubmission({
    passcodeScreen: 'CreditScoreOnboardingSetPasscodeScreen',
  });
  const buttonText = templateTs1('creditScoreOnboardingReviewSubmit');
  return (
    <ProfileForm
      {...LOOK}
      title={templateTs1('onboardingReviewTitle')}
      buttonText={buttonText}
      buttonAnalytics={['CreditScoreOnboardingReviewButton']}
      known={known}
      showsNames
      addressRules={{ validation: homeAddressValidation }}
      identity={identityQuestion}
      isWaiting={isWaiting}
      onSubmit={({ firstName, lastName, email, homeAddress, ssnOrItin, dateOfBirth }) => {
        const hasSameName = firstName === known.firstName && lastName === known.lastName;
        const hasSameAddress =
          known.homeAddress && formatAddress(homeAddress) === formatAddress(known.homeAddress);
        return submit({
          firstLastName: hasSameName ? undefined : { firstName, lastName },
          email: email === known.email ? undefined : email,
          homeAddress: hasSameAddress ? undefined : homeAddress,
          ssnOrItin: ssnOrItin === known.ssnOrItin ? undefined : ssnOrItin,
          dateOfBirth: dateOfBirth === known.dateOfBirth ? undefined : dateOfBirth,
        });
      }}
      testID="credit-score-review"
    >
      <ReviewTerms
        termsAndConditions={terms}
        ecbsvRequired
        buttonText={buttonText}
        marginHorizontal="s"
      />
    </ProfileForm>
  );
}
