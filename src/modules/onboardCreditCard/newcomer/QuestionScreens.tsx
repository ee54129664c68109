/*
 * Asks the newcomer's questions, along one of two ways. Without KYC, the profile page comes first
 * and the personal one second, and saving the latter yields the decision. With KYC, after the SSN
 * check, the order is turned round: contact details first, address last. The non-KYC pages draw
 * nothing until what is known about the applicant has loaded, so their templates start out with
 * it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import { decisionAfter } from '@/domain/creditCard/application/decisionRoutes';
import {
  useCreditCardUpdatePersonalInfoNonKyc,
  useCreditCardUpdateProfileInfoNonKyc,
} from '@/domain/creditCard/application/useSaveAnswers';
import { CreditCardOnboardingPersonalInformationTemplate } from '../questions/forms/PersonalInformation';
import { CreditCardOnboardingProfileInformationNonKycTemplate } from '../questions/forms/ProfileInformationNonKyc';
import { KnownApplicantAddress, KnownApplicantContact } from '../questions/KnownApplicantQuestions';
import { useApplicantProfile, useDecisionLoader } from '../questions/questionHooks';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';
import { useKnownApplicant } from './useKnownApplicant';

type Props<Name extends keyof CreditCardOnboardingRoutes> = NativeStackScreenProps<
  CreditCardOnboardingRoutes,
  Name
>;

export function CreditCardOrganicOnboardingProfileInformationNonKycScreen({
  navigation,
  route,
}: Props<'CreditCardOrganicOnboardingProfileInformationNonKycScreen'>) {
  const { known, isLoading } = useKnownApplicant();
  const save = useCreditCardUpdateProfileInfoNonKyc();
  // The hooks stand above this return, since React needs the same ones on every render.
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationNonKycTemplate
      user={known}
      showName={route.params.showName}
      onContinue={async (answers) => {
        // What a partner knew isn't in the profile yet, so all of it is written.
        await save(answers, undefined);
        // Runs only after the save has resolved; if that rejects, the applicant stays on this page
        // and the template gets the error.
        navigation.navigate('CreditCardOrganicOnboardingPersonalInformationNonKycScreen');
      }}
      testID="credit-card"
    />
  );
}

export function CreditCardOrganicOnboardingPersonalInformationNonKycScreen() {
  const { profile, isLoading } = useApplicantProfile();
  // save is handed to decisionAfter inside a function, not as a running request, so that
  // decisionAfter starts it. The loaded profile goes along, unlike on the page before.
  const [save, { isLoading: isDeciding }] = useCreditCardUpdatePersonalInfoNonKyc();
  const showDecision = useShowDecision('CreditCardOnboarding');
  // Turns showLast4 on for QUICK_SCREEN and off for every other flow.
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  useDecisionLoader(isDeciding);
  if (isLoading) return null;
  return (
    <CreditCardOnboardingPersonalInformationTemplate
      user={profile}
      flow={flow}
      showLast4={flow === 'QUICK_SCREEN'}
      onContinue={async (answers) =>
        showDecision(await decisionAfter(() => save(answers, profile)))
      }
      testID="credit-card"
    />
  );
}

export const CreditCardOrganicOnboardingPersonalInformationKycScreen = ({
  navigation,
}: Props<'CreditCardOrganicOnboardingPersonalInformationKycScreen'>) => (
  <KnownApplicantContact
    onSaved={() => navigation.navigate('CreditCardOrganicOnboardingProfileInformationKycScreen')}
    testID="credit-card-kyc"
  />
);

/**
 * The last KYC page: it gets no onward route here, only the name of the stack.
 */
export const CreditCardOrganicOnboardingProfileInformationKycScreen = () => (
  <KnownApplicantAddress stack="CreditCardOnboarding" testID="credit-card-kyc" />
);
