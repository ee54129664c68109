import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import { decisionAfter } from '@/domain/creditCard/application/decisionRoutes';
import {
  useCreditCardUpdatePersonalInfoKyc,
  useCreditCardUpdatePersonalInfoNonKyc,
  useCreditCardUpdateProfileInfoKyc,
  useCreditCardUpdateProfileInfoNonKyc,
} from '@/domain/creditCard/application/useSaveAnswers';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { CreditCardOnboardingPersonalInformationTemplate } from '../questions/forms/PersonalInformation';
import { CreditCardOnboardingPersonalInformationKycTemplate } from '../questions/forms/PersonalInformationKyc';
import { CreditCardOnboardingProfileInformationKycTemplate } from '../questions/forms/ProfileInformationKyc';
import { CreditCardOnboardingProfileInformationNonKycTemplate } from '../questions/forms/ProfileInformationNonKyc';
import { useDecisionLoader } from '../questions/questionHooks';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';
import { useKnownApplicant } from './useKnownApplicant';

type Props<Name extends keyof CreditCardOnboardingRoutes> = NativeStackScreenProps<
  CreditCardOnboardingRoutes,
  Name
>;

function useProfile() {
  const { data: profile, isLoading } = useGetProfileUser();
  useLoader({ isLoading });
  return { profile, isLoading };
}

export function CreditCardOrganicOnboardingProfileInformationNonKycScreen({
  navigation,
  route,
}: Props<'CreditCardOrganicOnboardingProfileInformationNonKycScreen'>) {
  const { known, isLoading } = useKnownApplicant();
  const save = useCreditCardUpdateProfileInfoNonKyc();
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationNonKycTemplate
      user={known}
      showName={route.params.showName}
      onContinue={async (answers) => {
        // What a partner knew isn't in the profile yet, so all of it is written.
        await save(answers, undefined);
        navigation.navigate('CreditCardOrganicOnboardingPersonalInformationNonKycScreen');
      }}
      testID="credit-card"
    />
  );
}

export function CreditCardOrganicOnboardingPersonalInformationNonKycScreen() {
  const { profile, isLoading } = useProfile();
  const [save, { isLoading: isDeciding }] = useCreditCardUpdatePersonalInfoNonKyc();
  const showDecision = useShowDecision('CreditCardOnboarding');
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

export function CreditCardOrganicOnboardingPersonalInformationKycScreen({
  navigation,
}: Props<'CreditCardOrganicOnboardingPersonalInformationKycScreen'>) {
  const { profile, isLoading } = useProfile();
  const save = useCreditCardUpdatePersonalInfoKyc();
  if (isLoading) return null;
  return (
    <CreditCardOnboardingPersonalInformationKycTemplate
      user={profile ?? {}}
      onContinue={async (answers) => {
        await save(answers, profile);
        navigation.navigate('CreditCardOrganicOnboardingProfileInformationKycScreen');
      }}
      testID="credit-card-kyc"
    />
  );
}

export function CreditCardOrganicOnboardingProfileInformationKycScreen() {
  const { profile, isLoading } = useProfile();
  const [save, { isLoading: isDeciding }] = useCreditCardUpdateProfileInfoKyc();
  const showDecision = useShowDecision('CreditCardOnboarding');
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  useDecisionLoader(isDeciding);
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationKycTemplate
      user={profile ?? {}}
      flow={flow}
      onContinue={async (answers) =>
        showDecision(await decisionAfter(() => save(answers, profile)))
      }
      testID="credit-card-kyc"
    />
  );
}
