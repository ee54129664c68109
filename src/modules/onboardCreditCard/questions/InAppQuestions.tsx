import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import { decisionAfter } from '@/domain/creditCard/application/decisionRoutes';
import {
  useCreditCardUpdatePersonalInfoNonKyc,
  useCreditCardUpdateProfileInfoNonKyc,
} from '@/domain/creditCard/application/useSaveAnswers';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';
import { CreditCardOnboardingPersonalInformationTemplate } from './forms/PersonalInformation';
import { CreditCardOnboardingProfileInformationNonKycTemplate } from './forms/ProfileInformationNonKyc';
import { KnownApplicantAddress, KnownApplicantContact } from './KnownApplicantQuestions';
import { knownProfileOf, useApplicantProfile, useDecisionLoader } from './questionHooks';

type Props<Name extends keyof CreditCardInAppOnboardingRoutes> = NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  Name
>;

export function CreditCardInAppOnboardingProfileInfoNonKycScreen({
  navigation,
}: Props<'CreditCardInAppOnboardingProfileInfoNonKycScreen'>) {
  const { profile, isLoading } = useApplicantProfile();
  const save = useCreditCardUpdateProfileInfoNonKyc();
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationNonKycTemplate
      user={knownProfileOf(profile)}
      showName
      onContinue={async (answers) => {
        await save(answers, profile);
        navigation.navigate('CreditCardInAppOnboardingPersonalInformationNonKycScreen');
      }}
      testID="credit-card-in-app"
    />
  );
}

export function CreditCardInAppOnboardingPersonalInformationNonKycScreen() {
  const [save, { isLoading }] = useCreditCardUpdatePersonalInfoNonKyc();
  const showDecision = useShowDecision('CreditCardInAppOnboarding');
  useDecisionLoader(isLoading);
  return (
    <CreditCardOnboardingPersonalInformationTemplate
      flow={useAppSelector(selectCreditCardApplicationFlow)}
      showLast4={false}
      onContinue={async (answers) => showDecision(await decisionAfter(() => save(answers)))}
      testID="credit-card-in-app"
    />
  );
}

export const CreditCardInAppOnboardingPersonalInformationKycScreen = ({
  navigation,
}: Props<'CreditCardInAppOnboardingPersonalInformationKycScreen'>) => (
  <KnownApplicantContact
    onSaved={() => navigation.navigate('CreditCardInAppOnboardingProfileInformationKycScreen')}
    testID="credit-card-in-app"
  />
);

export const CreditCardInAppOnboardingProfileInformationKycScreen = () => (
  <KnownApplicantAddress stack="CreditCardInAppOnboarding" testID="credit-card-in-app-kyc" />
);
